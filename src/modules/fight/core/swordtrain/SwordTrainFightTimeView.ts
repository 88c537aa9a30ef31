/*
 * Counts down over the fight before a wave, with one button to arrange the heroes and one to begin
 * at once. `alert` opens it; `startOpening` plays the entrance and ends in `showHandler`, which
 * brings the buttons and starts the clock. The buttons, the clock and the notices that the fight
 * has ended or is hidden all leave through `clear`, which drops both handlers, fades the view and
 * destroys it. `onStart` alone runs `fightHand`.
 */
import { turnForever } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { type Callback, Ease, isDropped, reportFault, runCallback, Tween } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SECOND } from '@/utils/spans';
import { AbstractPopup, GameApp } from '@/view';
import type layout from './SwordTrainFightTimeView.layout';

const SECONDS = 6;
const ENTER_MS = 150;
const BAND_MS = 100;
const FLASH_MS = 500;
const LEAVE_MS = 200;
const TURN_MS = 72_000;
const DIGITS = 'ui/number/yellow_90.png';
/** From the middle to the words on both sides of the numbers. */
const WORD_X = 132;

/**
 * Merges with the class of the same name and so gives it typed fields for the parts of the layout.
 */
export interface SwordTrainFightTimeView extends Named<typeof layout> {}

/** Tells which wave comes. The player may arrange his heroes; if he does nothing, it begins. */
export class SwordTrainFightTimeView extends AbstractPopup {
  static instance: SwordTrainFightTimeView | null = null;

  override closeAnyWhere = false;
  override modalAlpha = 0.5;
  private onTimeNum = SECONDS;
  private isLeaving = false;

  /** Null while another one shows. It stays open when `formHand` answers false. */
  static alert(record: FightRecord, formHand: Callback, fightHand: Callback): SwordTrainFightTimeView | null {
    if (SwordTrainFightTimeView.instance) return null;
    const view = new SwordTrainFightTimeView(record, formHand, fightHand);
    SwordTrainFightTimeView.instance = view;
    GameApp.getInstance().topLayer.addChild(view).layout();
    return view;
  }

  private constructor(
    private readonly record: FightRecord,
    private formHand: Callback,
    private fightHand: Callback,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.formBtn.on('click', this, this.onForm);
    this.starBtn.on('click', this, this.onStart);
    Facade.addNotify('FIGHT_ENDED', this, this.clear);
    Facade.addNotify('HIDE_FIGHT', this, this.clear);
    turnForever(this.circleImg, TURN_MS);
    this.drawWave();
  }

  /** The buttons are there, and the seconds run. */
  override showHandler(): void {
    super.showHandler();
    const { actionSp, lightCircle, info } = this;
    const ms = SpeedUtil.transformTime(FLASH_MS);
    this.formBtn.visible = this.starBtn.visible = true;
    for (const flash of [actionSp, lightCircle]) {
      flash.visible = true;
      Tween.to(flash, { scaleX: 2, scaleY: 2, alpha: 0 }, ms);
    }
    // Grows for as long as the clock runs, in plain seconds; only the flash before it, which is
    // also its delay, goes through `SpeedUtil`.
    Tween.to(info, { scaleX: 1.1, scaleY: 1.1 }, SECONDS * SECOND, Ease.linear, null, ms);
    // A notice may have called `clear` during the entrance. A clock started now would run on in a
    // view that is fading out.
    if (this.isLeaving) return;
    this.timerLoop(SECOND, this, this.onSecond);
    // The loop calls for the first time after a second, so the label gets its first number here.
    this.onSecond();
  }

  onForm(): void {
    // Only a plain `false` keeps the countdown open, and its clock goes on. A handler that fails
    // or was dropped gives undefined and closes it.
    if (run(this.formHand) !== false) this.clear();
  }

  onStart(): void {
    // Taken out first, because `clear` sets the field to null.
    const { fightHand } = this;
    this.clear();
    run(fightHand);
  }

  clear(): void {
    // A click, the last second and a notice may come close together; the first one counts.
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.formHand = this.fightHand = null;
    this.mouseEnabled = false;
    this.clearTimer(this, this.onSecond);
    GameApp.getInstance().checkCoverLayer(this);
    Tween.to(this, { alpha: 0 }, SpeedUtil.transformTime(LEAVE_MS), Ease.sineOut, () => this.destroy());
  }

  override destroy(destroyChildren = true): void {
    // The slot is freed at the end of the fade, so an `alert` during it still gets null. The
    // comparison keeps one view from freeing the slot of another.
    if (SwordTrainFightTimeView.instance === this) SwordTrainFightTimeView.instance = null;
    super.destroy(destroyChildren);
  }

  protected override startOpening(): void {
    const [enter, band] = [ENTER_MS, BAND_MS].map(SpeedUtil.transformTime);
    for (const part of [this.formBtn, this.starBtn, this.actionSp, this.lightCircle]) part.visible = false;
    for (const part of [this.info, this.circleImg]) Tween.from(part, { scaleX: 2, scaleY: 2, alpha: 0.5 }, enter);
    Tween.to(this.pointImg, { scaleX: 0.8, scaleY: 0.8 }, SECONDS * SECOND, Ease.linear);
    this.bandImg.alpha = 0;
    // The band starts halfway through the entrance, and its end calls `showHandler`. Before any
    // change of speed that is 75 + 100 = 175 ms, just after the 150 ms in which the other parts
    // come in.
    Tween.to(this.bandImg, { alpha: 1 }, band, Ease.sineInOut, () => this.showHandler(), enter / 2);
  }

  private drawWave(): void {
    const { defenderTeam, course } = this.record;
    const stage = defenderTeam && GameConfig.getSwordTrainTemplate(defenderTeam.teamId);
    // Without a stage the wave stays undrawn, but the countdown runs all the same.
    if (!stage) return;
    const text = GameResource.fill('{0}/{1}', course.wave, stage.pointList.length);
    const style = { font: 'title', size: 64, color: onDark.text, stroke: ink[900], valign: 'middle' } as const;
    // Drawn twice on the same spot: `info` stays to be read, while `actionSp` flashes up and
    // fades.
    for (const { graphics } of [this.info, this.actionSp]) {
      TextureUtil.drawNumWithTexture(graphics, DIGITS, GameResource.NUM_LINKAGE, text, 0, 0, -6, 'center', 'middle');
      graphics.fillText('第', -WORD_X, 0, { ...style, align: 'center' });
      graphics.fillText('波', WORD_X, 0, { ...style, align: 'center' });
    }
  }

  private onSecond(): void {
    this.starBtn.label = GameResource.fill('立即戰鬥({0})', this.onTimeNum);
    // Compared before it is lowered: the calls with 6 down to 1 go on, and the seventh, with 0,
    // starts the fight six seconds after the first.
    if (this.onTimeNum-- <= 0) this.onStart();
  }
}

/** What fails must not leave the countdown over the fight. */
function run(handler: Callback): unknown {
  try {
    return isDropped(handler) ? undefined : runCallback(handler);
  } catch (fault) {
    reportFault(fault, 'countdown of a wave');
    return undefined;
  }
}
