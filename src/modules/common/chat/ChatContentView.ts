import { clock, type ScrollBar, ScrollBox, Stage } from '@/engine';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { ChatMsgRenderer } from './ChatMsgRenderer';

const GAP = 14;
const GLIDE_MS = 180;
/** Who has scrolled this near to the end wants to see what comes. */
const NEAR_END = 40;

interface Place {
  msg: ChatMsg;
  top: number;
  height: number;
}

/**
 * Messages of any height below each other; only those in the window have a row. A message keeps its place while older
 * ones go: the range of the scroll bar moves on instead, so nothing jumps under the reader's finger.
 */
export class ChatContentView extends ScrollBox {
  private messages: readonly ChatMsg[] = [];
  private places: Place[] = [];
  private readonly rows = new Map<ChatMsg, ChatMsgRenderer>();
  private readonly spare: ChatMsgRenderer[] = [];

  /** The window goes along with the newest message. */
  private follows = true;
  /** A finger is on it, and must hit the head that it has aimed at. */
  private isHeld = false;
  private movesUntil = 0;

  constructor(private readonly renderer: new (width: number) => ChatMsgRenderer) {
    super();
    this.vScrollBarSkin = '';
    this.bar.on('end', this, this.onScrolled);
    this.on('mousewheel', this, this.onScrolled);
    this.on('mousedown', this, this.onPress);
  }

  private get bar(): ScrollBar {
    return this.vScrollBar!;
  }

  /** Shows them with the next picture, however many have come until then. */
  setMessages(messages: readonly ChatMsg[]): void {
    this.messages = messages;
    this.update();
  }

  /** What comes next is another list, which shows from its end. */
  clear(): void {
    this.bar.stopScroll();
    this.places = [];
    this.follows = true;
    this.redraw();
  }

  /** The same messages may look different now. */
  redraw(): void {
    this.releaseRows([]);
    this.update();
  }

  follow(): void {
    this.follows = true;
  }

  refresh(): void {
    const { bar, messages } = this;
    const known = new Map(this.places.map((place) => [place.msg.id, place]));
    const start = known.get(messages[0]?.id)?.top ?? this.places[0]?.top ?? GAP;
    let top = start;
    this.places = messages.map((msg) => {
      const old = known.get(msg.id);
      const place = { msg, top, height: old?.msg === msg ? old.height : this.measure(msg) };
      top += place.height + GAP;
      return place;
    });
    bar.min = start - GAP;
    bar.max = Math.max(bar.min, top - this.height);
    if (this.follows && !this.isHeld && !bar.isMoving) this.goToEnd(known.size > 0);
    this.moveWindow();
  }

  protected update(): void {
    this.callLater(this, this.refresh);
  }

  protected moveWindow(): void {
    this.clip();
    const from = this.bar.position;
    const seen = this.places.filter(({ top, height }) => top + height > from && top < from + this.height);
    this.releaseRows(seen);
    for (const place of seen) {
      const row = this.rows.get(place.msg) ?? this.fill(place.msg);
      row.y = place.top;
      row.visible = true;
      this.rows.set(place.msg, row);
      // A button may have got another look since the message was measured.
      if (row.height !== place.height) this.update();
      place.height = row.height;
    }
  }

  /** When lines come faster than it glides, it would never get there. */
  private goToEnd(mayGlide: boolean): void {
    const { bar } = this;
    if (bar.value === bar.max) return;
    const ms = SpeedUtil.transformTime(GLIDE_MS);
    const glides = mayGlide && clock.now >= this.movesUntil && bar.max - bar.value < this.height;
    bar.stopScroll();
    if (glides) bar.tweenTo(bar.max, ms);
    else bar.value = bar.max;
    this.movesUntil = clock.now + ms;
  }

  private onPress(): void {
    this.isHeld = true;
    Stage.root.once('mouseup', this, this.onRelease);
  }

  private onRelease(): void {
    this.isHeld = false;
    this.update();
  }

  private onScrolled(): void {
    this.follows = this.bar.max - this.bar.value < NEAR_END;
  }

  private measure(msg: ChatMsg): number {
    const row = this.fill(msg);
    this.release(row);
    return row.height;
  }

  private fill(msg: ChatMsg): ChatMsgRenderer {
    const row = this.spare.pop() ?? this.addChild(new this.renderer(this.width));
    row.setMsg(msg);
    return row;
  }

  private releaseRows(kept: Place[]): void {
    for (const [msg, row] of this.rows) {
      if (kept.some((place) => place.msg === msg)) continue;
      this.rows.delete(msg);
      this.release(row);
    }
  }

  private release(row: ChatMsgRenderer): void {
    row.visible = false;
    this.spare.push(row);
  }
}
