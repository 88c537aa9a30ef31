import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { ChatTab } from '@/conf/ChannelConstants';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Ease, type Point, Rect, Tween, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { ChatUtil } from '@/model/meta/social/ChatUtil';
import type { HornMsg } from '@/model/meta/social/HornMsg';
import { GameApp } from '@/view';
import { bands } from './bands';
import type layout from './HornView.layout';
import { isInScene, lastOpened, placeOver } from './placeOver';
import { LOOK_MS, wantsQuiet } from './quiet';
import { mustWait, tell } from './turns';

/** Pixels a second, as fast as one reads along. */
const SPEED = 110;
const FACE_SIZE = 32;
/** Between two of them others have their turn. */
const BREATH_MS = 2 * LOOK_MS;
const MOVE_MS = 200;

/** The open chat has most of them as lines, and no room for a bar across it. */
const isChatOpen = () => GameData.chatData.currentChannelTab !== ChatTab.NONE;

export interface HornView extends Named<typeof layout> {}

/** News for everybody, running across the stage one after the other. */
export class HornView extends View {
  /** The horn that runs now. Whoever calls it off clears it, hides the bar and asks for the next. */
  static current: HornMsg | null = null;
  private static instance: HornView | null = null;

  static showNext(): void {
    const { unreadHornList } = GameData.chatData;
    if (HornView.current || !unreadHornList.length) return;
    if (mustWait() || isChatOpen()) {
      HornView.showLater(LOOK_MS);
      return;
    }
    do HornView.current = unreadHornList.shift() ?? null;
    while (HornView.current?.isOver);
    if (HornView.current) HornView.show(HornView.current);
  }

  private static showLater(ms: number): void {
    GameApp.getInstance().messageLayer.timerOnce(ms, HornView, HornView.showNext);
  }

  static hide(): void {
    HornView.instance?.destroy();
  }

  private static show(horn: HornMsg): void {
    HornView.instance = GameApp.getInstance().messageLayer.addChild(new HornView(horn));
  }

  private over = lastOpened();

  private constructor(private readonly horn: HornMsg) {
    super();
    this.mouseEnabled = false;
  }

  override createChildren(): void {
    super.createChildren();
    this.createView('HornView');
    const { x, y } = this.findPlace();
    this.pos(x, y);
    const { window, horn } = this;
    window.scrollRect = new Rect(0, 0, window.width, window.height);
    const text = window.addChild(TextUtil.createHtmlDivElement(22, false, onDark.text));
    text.innerHTML = ChatUtil.toMarkup(horn, FACE_SIZE);
    text.y = Math.round((window.height - text.contextHeight) / 2);
    text.x = window.width;
    tell(this, () => this.comeAgain());
    Facade.addNotify('RESIZE', this, () => this.callLater(this, this.makeWay));
    this.timerLoop(LOOK_MS, null, () => {
      if (wantsQuiet() || isChatOpen()) this.comeAgain();
      else if (this.over !== lastOpened()) {
        this.over = lastOpened();
        // The screen has come to rest by then.
        this.timerOnce(LOOK_MS, this, this.makeWay);
      }
    });
    const way = window.width + text.contextWidth;
    Tween.to(text, { x: -text.contextWidth }, (way / SPEED) * 1000, Ease.linear, () => {
      HornView.hide();
      HornView.showLater(BREATH_MS);
    });
  }

  private findPlace(): Pick<Point, 'x' | 'y'> {
    const place = { x: (ClientConfig.width - this.width) / 2, y: bands.horn };
    return isInScene() ? place : placeOver(this, place);
  }

  /** It runs for so long that the player may open another screen below it. */
  private makeWay(): void {
    const { x, y } = this.findPlace();
    Tween.to(this, { x, y }, MOVE_MS, Ease.sineInOut);
  }

  /** Who has missed its end hears it again afterwards. */
  private comeAgain(): void {
    GameData.chatData.unreadHornList.unshift(this.horn);
    HornView.hide();
    HornView.showNext();
  }

  override destroy(destroyChildren?: boolean): void {
    HornView.instance = HornView.current = null;
    super.destroy(destroyChildren);
  }
}
