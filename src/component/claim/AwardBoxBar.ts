import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Dispatcher, Panel, Sprite, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { writeIn } from '../control/writeIn';
import { NonLinearProgress } from '../decoration/NonLinearProgress';
import { AwardBox, BOX_HEIGHT, BOX_SIZE, type BoxStop } from './AwardBox';

export interface BoxBarLook {
  /** From end to end, with the badge. */
  length: number;
  /** It fills from the foot. */
  upright?: boolean;
  /** `pages`: four at a time, until all of them are taken. */
  shows?: 'all' | 'pages' | 'scrolling';
  /** What the value counts. With it, even an empty one, a badge at the start tells the value. */
  badge?: string;
}

const PAGE = 4;
const SCROLL_STEP = 120;
const GLIDE_MS = 240;
const BADGE = 104;
const BADGE_HEIGHT = 76;
const THICK = skins.barBg.height - 2;
const INSET = 3;
/** Beyond the last box's middle: its half, and its red dot. */
const END = BOX_SIZE / 2 + 10;

/**
 * A bar that fills from box to box. A tap on a box raises "E_CLICK" with its stop, which may carry the feature's record; one on an
 * award that isn't due tells what it is, unless the stop `answers`.
 */
export class AwardBoxBar<Stop extends BoxStop = BoxStop> extends View {
  private readonly rail: View;
  /** Lies along the bar, from its start. */
  private readonly track = new Sprite();
  readonly badge = new Sprite();
  private readonly badgeName = this.badge.addChild(new Sprite());
  private readonly badgeValue = this.badge.addChild(new Sprite());
  private readonly boxes: AwardBox<Stop>[] = [];
  private readonly progress = new NonLinearProgress(this, () => this.drawTrack());
  private room = 0;
  private trackLength = 0;
  /** The stop that a bar that scrolls has gone to. */
  private next: number | null = null;
  private shown: readonly [value: number, stops: readonly Stop[]] | null = null;

  constructor(private readonly look: BoxBarLook) {
    super();
    const { length, upright, shows } = look;
    this.rail = this.addChild(shows === 'scrolling' ? new Panel() : new View());
    this.rail.addChild(this.track).rotation = upright ? -90 : 0;
    if (this.rail instanceof Panel) this.rail[upright ? 'vScrollBarSkin' : 'hScrollBarSkin'] = '';
    this.addChild(this.badge);
    this.fit(length);
  }

  /** Gives it another length. */
  fit(length: number): void {
    const { upright, badge } = this.look;
    const start = badge === undefined ? 0 : (upright ? BADGE_HEIGHT : BADGE) - INSET;
    this.room = length - start;
    if (upright) {
      this.size(BADGE, length);
      this.rail.size(BADGE, this.room);
    } else {
      this.size(length, BOX_HEIGHT);
      this.rail.size(this.room, BOX_HEIGHT).pos(start, 0);
    }
    this.badge.pos(0, upright ? length - BADGE_HEIGHT : (BOX_SIZE - BADGE_HEIGHT) / 2);
    if (this.shown) this.setData(...this.shown);
  }

  /** The stops are in the order of their needs. A bar that scrolls keeps just before the first that is not taken. */
  setData(value: number, stops: readonly Stop[]): void {
    const { shows } = this.look;
    this.shown = [value, stops];
    const open = stops.findIndex(({ state }) => state !== 'taken');
    const next = open < 0 ? Math.max(0, stops.length - 1) : open;
    const first = shows === 'pages' ? next - (next % PAGE) : 0;
    const shown = shows === 'pages' ? stops.slice(first, first + PAGE) : stops;
    const places = shows === 'pages' ? PAGE : Math.max(1, shown.length);
    const fitting = (this.room - END) / places;
    const step = shows === 'scrolling' && fitting < SCROLL_STEP ? this.scrollStep : fitting;
    const before = stops[first - 1]?.need ?? 0;
    this.trackLength = step * places;
    this.placeBoxes(shown, step);
    this.progress.setData(
      value - before,
      shown.map((_, i) => (i + 1) * step),
      shown.map(({ need }) => need - before),
    );
    this.drawTrack();
    this.drawBadge(value);
    if (next !== this.next) this.scrollTo((next - 1) * step, this.next !== null);
    this.next = stops.length ? next : null;
  }

  /** The first box that shows and whose stop passes the test, for the guide. */
  boxOf(test: (stop: Stop) => boolean): AwardBox<Stop> | null {
    return this.boxes.find(({ stop }) => stop && test(stop)) ?? null;
  }

  /** How far the fill has come, from 0 to 1. */
  get share(): number {
    return this.trackLength && this.progress.x / this.trackLength;
  }

  /** Only whole boxes are seen. */
  private get scrollStep(): number {
    const room = this.room - END;
    return room / Math.max(1, Math.round(room / SCROLL_STEP));
  }

  private placeBoxes(stops: readonly Stop[], step: number): void {
    const { boxes, track } = this;
    const { upright } = this.look;
    const length = this.trackLength + END;
    while (boxes.length < stops.length) boxes.push(this.createBox());
    // Its size gives a bar that scrolls its range.
    track.size(length, THICK);
    if (upright) track.pos((BADGE - THICK) / 2, length);
    else track.pos(0, (BOX_SIZE - THICK) / 2);
    for (const [i, box] of boxes.entries()) {
      const along = (i + 1) * step;
      box.show(stops[i] ?? null);
      if (upright) box.pos((BADGE - BOX_SIZE) / 2, Math.round(length - along - BOX_SIZE / 2));
      else box.pos(Math.round(along - BOX_SIZE / 2), 0);
    }
  }

  private createBox(): AwardBox<Stop> {
    const box = this.rail.addChild(new AwardBox<Stop>());
    box.on('click', this, () => Dispatcher.dispatch(this, 'E_CLICK', box.stop));
    return box;
  }

  private scrollTo(along: number, glides: boolean): void {
    const { rail } = this;
    if (!(rail instanceof Panel)) return;
    rail.refresh();
    const bar = rail.vScrollBar ?? rail.hScrollBar;
    if (!bar) return;
    const place = rail.vScrollBar ? bar.max - along : along;
    if (glides) bar.tweenTo(place, SpeedUtil.transformTime(GLIDE_MS));
    else bar.value = place;
  }

  private drawTrack(): void {
    const { graphics } = this.track;
    const filled = Math.min(this.progress.x, this.trackLength);
    const thick = THICK - 2 * INSET;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'barBg', 0, 0, this.trackLength + INSET, THICK);
    // A fill that is shorter than its round ends would lose its form.
    if (filled > 0) TextureUtil.drawSkin(graphics, 'barFill', INSET, INSET, Math.max(THICK, filled - INSET), thick);
  }

  private drawBadge(value: number): void {
    const { badge, badgeName, badgeValue } = this;
    const name = this.look.badge;
    if (name === undefined) return;
    badge.graphics.clear();
    TextureUtil.drawSkin(badge.graphics, 'plate', 0, 0, BADGE, BADGE_HEIGHT);
    badgeName.size(BADGE - 16, 24).pos(8, 8);
    badgeValue.size(BADGE - 12, 36).pos(6, name ? 32 : 20);
    writeIn(badgeName, name, { on: 'dark', size: 18, color: onDark.soft, align: 'center' });
    const count = GameResource.getLongNumber(value, 10_000);
    writeIn(badgeValue, count, { on: 'dark', font: 'title', size: 30, color: gold[100], align: 'center' });
  }
}
