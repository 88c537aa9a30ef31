import { Facade } from '@/core/mvc';
import { Ease, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { bands } from './bands';
import { type Notice, NoticeStrip } from './NoticeStrip';
import { LOOK_MS, wantsQuiet } from './quiet';

const SLIDE_MS = 260;
const STAY_MS = 1800;

/** News of quests, companions and achievements. They come in from the side, one after the other. */
export class Notices extends Sprite {
  private readonly waiting: Notice[] = [];

  constructor() {
    super();
    Facade.addNotify('LOGOUT', this, () => void this.waiting.splice(0));
  }

  add(notice: Notice): void {
    this.waiting.push(notice);
    if (!this.numChildren) this.showNext();
  }

  private showNext(): void {
    if (this.waiting.length && wantsQuiet()) {
      this.timerOnce(LOOK_MS, this, this.showNext);
      return;
    }
    const notice = this.waiting.shift();
    if (!notice) return;
    const strip = this.addChild(new NoticeStrip(notice));
    const isInScene = GameData.uiStatus.noticeFlag.visible && !GameApp.getInstance().hasPopup;
    const { x, y } = isInScene ? bands.sceneNotice : bands.notice;
    strip.pos(-strip.width, y);
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    Tween.to(strip, { x }, ms, Ease.cubicOut);
    const gone = () => {
      strip.destroy();
      this.showNext();
    };
    const leave = (delay: number) => Tween.to(strip, { x: -strip.width }, ms, Ease.cubicIn, gone, delay);
    leave(ms + STAY_MS);
    strip.timerLoop(LOOK_MS, this, this.giveWay, [strip, notice]);
    if (!notice.open) return;
    strip.once('click', this, () => {
      strip.mouseEnabled = false;
      strip.clearAllTimers();
      Tween.clearAll(strip);
      leave(0);
    });
  }

  /** It comes again afterwards. */
  private giveWay(strip: NoticeStrip, notice: Notice): void {
    if (!wantsQuiet()) return;
    strip.destroy();
    this.waiting.unshift(notice);
    this.showNext();
  }
}
