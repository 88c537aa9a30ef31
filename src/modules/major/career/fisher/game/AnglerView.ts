import { EffectView, RoleBonesView } from '@/component';
import type { Named } from '@/component/layout';
import { TipsView } from '@/core/ui';
import { chance, clock, Dispatcher, Ease, Image, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { FISHERMAN } from '../fisher';
import type layout from './AnglerView.layout';
import { rodTip } from './rodTip';

const REST = 'daijidonghua';
const CAST = 'paogandonghua';
const BITE = 'doudongdonghua';
const PULL = 'doudongdonghua1';
const LIFT = 'tigandonghua';
const MISS = 'miss';

/** Places of the float: on the idle rod, in the water, and where a fish is pulled in. */
const HANGING = { x: 436, y: 694 };
const CAST_TO = { x: 560, y: 800 };
const PULLED_TO = { x: 550, y: 820 };
/** Where a catch ends. */
const BASKET = { x: 96, y: 800 };

const LIFT_AFTER_MS = 1000;

export interface AnglerView extends Named<typeof layout> {}

/** The fisherman with his rod, the line and the float. "E_LIFTED": the rod is up again; "E_MISSED": he was too late for a bite. */
export class AnglerView extends View {
  readonly bonesView = new RoleBonesView();
  /** What he does with the rod. */
  action = '';
  /** The picture of what he pulls out of the water. */
  private catchSkin = '';
  private isFighting = false;
  private readonly ripple = EffectView.create();
  private readonly spray = EffectView.create();
  /** The large one that pulls at the line. */
  private readonly fighter = EffectView.create();

  constructor() {
    super();
    this.createView('AnglerView');
    const { bonesView } = this;
    this.figureView.addChild(bonesView).offsetType = 'warriorUpLottery';
    bonesView.on('loaded', this, () => this.play(REST, true));
    bonesView.skeleton.on('stopped', this, this.onActionEnd);
    bonesView.setData(FISHERMAN);
    this.waveView.addChildren(
      this.fighter.setData('fish_blue', true, true, { scale: 1.3 }).pos(50, 22),
      this.ripple.setData('fish_ripple', true, true),
      this.spray.setData('fish_spray', true, true),
    );
    this.moveFloat(HANGING);
  }

  /** Nothing can begin before he is there. */
  get isReady(): boolean {
    return !!this.bonesView.skeleton.templet;
  }

  cast(): void {
    this.play(CAST);
  }

  miss(): void {
    this.play(MISS);
  }

  /** A large fish tears the float about. */
  fight(): void {
    this.isFighting = true;
    this.play(BITE);
    TipsView.showEffect('fish_bomb', this, this.floatView.x, this.floatView.y);
    this.wander();
  }

  /** Pulls in whatever hangs on the line. Without a picture nothing does. */
  pullIn(catchSkin: string): void {
    this.isFighting = false;
    this.catchSkin = catchSkin;
    this.moveFloat(PULLED_TO, 200);
    if (this.action !== PULL) this.play(BITE);
    this.timerOnce(LIFT_AFTER_MS, this, this.lift);
  }

  /** Takes the line in at once. */
  rest(): void {
    this.isFighting = false;
    this.clearTimer(this, this.lift);
    this.play(REST, true);
    this.moveFloat(HANGING);
  }

  /** With each frame. `isOut`: the line is, or on its way; `hasBitten`: a fish hangs on it. */
  draw(isOut: boolean, hasBitten: boolean): void {
    const { lineView, floatView, floatImg, bonesView, action, ripple, spray, fighter } = this;
    const tip = this.isReady && rodTip[action]?.(bonesView.skeleton.index);
    lineView.visible = !!tip && floatView.visible;
    ripple.visible = isOut;
    spray.visible = isOut && (action === BITE || action === PULL || hasBitten);
    fighter.visible = this.isFighting;
    // A bite draws it under.
    floatImg.y = -46 + (spray.visible ? 16 + 8 * Math.sin(clock.now / 60) : 3 * Math.sin(clock.now / 500));
    if (!tip || !lineView.visible) return;
    const [dx, dy] = [floatView.x - tip.x, floatView.y + floatImg.y + 6 - tip.y];
    lineView.pos(tip.x, tip.y);
    lineView.scaleX = Math.hypot(dx, dy) / 64;
    lineView.rotation = (Math.atan2(dy, dx) * 180) / Math.PI;
  }

  private play(action: string, loop = false): void {
    this.action = action;
    this.bonesView.skeleton.play(action, loop);
    if (action === CAST || action === MISS) this.moveFloat(null);
  }

  private onActionEnd(): void {
    const { action } = this;
    if (action === CAST) {
      this.play(REST, true);
      this.moveFloat(CAST_TO);
    } else if (action === BITE) this.play(PULL, true);
    else if (action === LIFT) Dispatcher.dispatch(this, 'E_LIFTED');
    else if (action === MISS) Dispatcher.dispatch(this, 'E_MISSED');
  }

  private lift(): void {
    this.play(LIFT);
    this.moveFloat(null);
    TipsView.showEffect('fish_bomb', this, PULLED_TO.x, PULLED_TO.y);
    if (this.catchSkin) this.throwCatch();
  }

  /** The fish flies out of the water into the basket. */
  private throwCatch(): void {
    const fish = this.addChild(new Image(this.catchSkin));
    fish.anchorX = fish.anchorY = 0.5;
    fish.size(96, 96).pos(PULLED_TO.x, PULLED_TO.y);
    const ms = SpeedUtil.transformTime(760);
    const way = { share: 0 };
    const flight = Tween.to(way, { share: 1 }, ms, Ease.linear, () => fish.destroy());
    flight.update = () => {
      if (fish.destroyed) return;
      const { share } = way;
      const rise = 4 * 330 * share * (1 - share);
      fish.pos(PULLED_TO.x + (BASKET.x - PULLED_TO.x) * share, PULLED_TO.y + (BASKET.y - PULLED_TO.y) * share - rise);
      fish.rotation = 40 - 400 * share;
    };
  }

  /** Null: the float is in the air with the rod. */
  private moveFloat(place: { x: number; y: number } | null, ms = 0): void {
    const { floatView } = this;
    Tween.clearAll(floatView);
    floatView.visible = !!place;
    if (!place) return;
    if (ms) Tween.to(floatView, place, SpeedUtil.transformTime(ms), Ease.linear);
    else floatView.pos(place.x, place.y);
  }

  private wander(): void {
    const place = { x: 470 + 170 * chance(), y: 750 + 120 * chance() };
    const [ms, pause] = [400 + 200 * chance(), 600 + 400 * chance()].map((time) => SpeedUtil.transformTime(time));
    Tween.to(this.floatView, place, ms, Ease.linear, () => this.isFighting && this.wander(), pause);
  }
}
