import { Facade } from '@/core/mvc';
import { Ease, Point, Rect, Sprite, Stage, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { Sight } from '../guide/Sight';
import { type Room, search } from '../guide/search';
import { bands } from './bands';
import { NoticeLine } from './NoticeLine';
import { type Notice, NoticeStrip } from './NoticeStrip';
import { LOOK_MS, wantsQuiet } from './quiet';
import { mustWait, tell } from './turns';

const SLIDE_MS = 260;
const STAY_MS = 1800;
/** Over a screen they stay in its upper part. */
const REACH = 320;
const MARGIN = 12;
const STEP = 6;
/** For each pixel further from where they usually stand. */
const ASIDE = 5;

/** Nothing covers the scene, so the news stand in its midst. */
const isInScene = () => GameData.uiStatus.noticeFlag.visible && !GameApp.getInstance().hasPopup;

/** Below the head of the open screen, or near to it where they cover the least. */
function placeOver({ width, height }: Sprite): Point {
  const sight = Sight.ofNews();
  const { x, y } = bands.notice;
  let best = new Point(x, y);
  let least = sight.lossAt(new Rect(x, y, width, height));
  const room: Room = {
    size: { width, height },
    air: 0,
    xs: [MARGIN, Stage.width - MARGIN - width, x, x],
    ys: [MARGIN, REACH, y, y],
    step: STEP,
    priceOf: (way, loss) => way * ASIDE + loss,
  };
  const isCheap = (price: number) => price < least;
  search(room, sight, isCheap, (place, price) => {
    best = new Point(place.x, place.y);
    least = price;
  });
  return best;
}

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
    if (this.waiting.length && mustWait()) {
      this.timerOnce(LOOK_MS, this, this.showNext);
      return;
    }
    const notice = this.waiting.shift();
    if (!notice) return;
    const isOfScene = isInScene();
    const strip = this.addChild(isOfScene ? new NoticeStrip(notice) : new NoticeLine(notice));
    const { x, y } = isOfScene ? bands.sceneNotice : placeOver(strip);
    strip.pos(-strip.width, y);
    const comeAgain = () => {
      strip.destroy();
      this.waiting.unshift(notice);
      this.showNext();
    };
    tell(strip, comeAgain);
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    Tween.to(strip, { x }, ms, Ease.cubicOut);
    const gone = () => {
      strip.destroy();
      this.showNext();
    };
    const leave = (delay: number) => Tween.to(strip, { x: -strip.width }, ms, Ease.cubicIn, gone, delay);
    leave(ms + STAY_MS);
    strip.timerLoop(LOOK_MS, null, () => {
      if (wantsQuiet() || isInScene() !== isOfScene) comeAgain();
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
