import { PieRing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { FishTemplate } from '@/conf/career/career';
import { Dispatcher, Ease, Stage, stamp, Tween, View } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ReelGame, STEP_MS } from './ReelGame';
import type layout from './StruggleView.layout';

/** Inside the groove of the force bar. */
const GROOVE = { x: 34, width: 572 };
const ZONE_RIM = 12;

export interface StruggleView extends Named<typeof layout> {}

/** The struggle with a large fish, whom the player tires with his thumb on the reel. "E_GAME_OVER": whether he has won. */
export class StruggleView extends View {
  /** While it lasts. */
  reel: ReelGame | null = null;

  private readonly ring = new PieRing({ skin: 'ui/fish/catch_bar.png', ground: 'ui/fish/catch_bar_bg.png', size: 236 });

  constructor() {
    super();
    this.createView('StruggleView');
    const { playBtn, hintBox } = this;
    this.fishBarBg.addChild(this.ring);
    playBtn.on('mousedown', this, () => {
      stamp(playBtn);
      this.hold(true);
    });
    playBtn.on('mouseout', this, () => this.hold(false));
    Stage.root.on('mouseup', this, () => this.hold(false));
    writeIn(hintBox, '控制魚鉤停在<#g>綠色區域<#n>積累進度', { size: 24, on: 'dark', align: 'center' });
  }

  start(fish: FishTemplate, since: number): void {
    this.reel = new ReelGame(fish, since);
    this.zoneImg.width = GROOVE.width * this.reel.zoneWidth + 2 * ZONE_RIM;
    this.visible = true;
    this.step();
    this.timerLoop(STEP_MS, this, this.step);
    this.draw();
    Tween.from(this, { scaleX: 0, scaleY: 0 }, SpeedUtil.transformTime(400), Ease.backOut);
  }

  stop(): void {
    this.clearTimer(this, this.step);
    this.reel = null;
    this.visible = false;
  }

  /** With each frame. */
  draw(): void {
    const { reel, ring, hookImg, zoneImg, restBar } = this;
    if (!reel) return;
    const placeOf = (share: number) => Math.round(GROOVE.x + GROOVE.width * share);
    zoneImg.x = placeOf(reel.forceGreenBarPre) - ZONE_RIM;
    hookImg.x = placeOf(reel.currForceBar) - hookImg.width / 2;
    if (Math.abs(ring.share - reel.currFishBar) > 0.004) ring.share = reel.currFishBar;
    restBar.value = Math.round(reel.timeLeft(DateUtil.now()) * 200) / 200;
  }

  private hold(isAdd: boolean): void {
    if (this.reel) this.reel.isAdd = isAdd;
  }

  private step(): void {
    const outcome = this.reel?.step(DateUtil.now()) ?? null;
    if (outcome === null) return;
    this.clearTimer(this, this.step);
    Dispatcher.dispatch(this, 'E_GAME_OVER', outcome);
  }
}
