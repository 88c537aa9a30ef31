import { Facade } from '@/core/mvc';
import { clock, Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { bands } from './bands';
import { NoticeLine } from './NoticeLine';
import { type Notice, NoticeStrip } from './NoticeStrip';
import { isInScene, lastOpened, placeOver } from './placeOver';
import { LOOK_MS, wantsQuiet } from './quiet';
import { mustWait, tell } from './turns';

const SLIDE_MS = 260;
const STAY_MS = 1800;
/** Over a screen they stay in its upper part, with so much air around them. */
const REACH = [12, 320] as const;
/** In the scene they go aside, or down a little, for whoever stands there. */
const SCENE_REACH = [bands.sceneNotice.y, bands.sceneNotice.y + 90] as const;
const AIR = 8;

/** News of quests, companions and achievements. They come in from the side, one after the other. */
export class Notices extends Sprite {
  private readonly waiting: (Notice & { isAgain?: boolean })[] = [];
  /** The screen that was there when they last looked. */
  private over = lastOpened();

  constructor() {
    super();
    Facade.addNotify('LOGOUT', this, () => void this.waiting.splice(0));
  }

  /** What they tell of often ends a fight, and the screen below comes back only then. */
  add(notice: Notice): void {
    this.waiting.push(notice);
    if (!this.numChildren) this.timerOnce(LOOK_MS, this, this.showNext);
  }

  private showNext(): void {
    const isNew = this.over !== lastOpened();
    // A screen that has just opened is still empty: only when it has come to rest is there a free place to see.
    if (this.waiting.length && (isNew || mustWait())) {
      this.over = lastOpened();
      this.timerOnce(LOOK_MS, this, this.showNext);
      return;
    }
    const notice = this.waiting.shift();
    if (!notice) return;
    const isOfScene = isInScene();
    const strip = this.addChild(isOfScene ? new NoticeStrip(notice) : new NoticeLine(notice));
    const [usual, ys] = isOfScene ? [bands.sceneNotice, SCENE_REACH] : [bands.notice, REACH];
    const { x, y } = placeOver(strip, usual, { ys, air: AIR });
    strip.pos(-strip.width, y);
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    const readAt = clock.now + ms + STAY_MS / 2;
    const makeRoom = () => {
      strip.destroy();
      // Once at most: else it would follow a player from screen to screen.
      if (clock.now < readAt && !notice.isAgain) this.waiting.unshift({ ...notice, isAgain: true });
      this.showNext();
    };
    tell(strip, makeRoom);
    Tween.to(strip, { x }, ms, Ease.cubicOut);
    const gone = () => {
      strip.destroy();
      this.showNext();
    };
    const leave = (delay: number) => Tween.to(strip, { x: -strip.width }, ms, Ease.cubicIn, gone, delay);
    leave(ms + STAY_MS);
    strip.timerLoop(LOOK_MS, null, () => {
      if (wantsQuiet() || isInScene() !== isOfScene || this.over !== lastOpened()) makeRoom();
    });
    if (!notice.open) return;
    strip.once('click', this, () => {
      strip.mouseEnabled = false;
      strip.clearAllTimers();
      Tween.clearAll(strip);
      leave(0);
    });
  }
}
