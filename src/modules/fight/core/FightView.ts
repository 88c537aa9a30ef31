import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { Dispatcher, Ease, Sprite, Tween } from '@/engine';
import type { FightResultAction } from '@/model/meta/FightAction';
import type { FightWarrior } from '@/model/meta/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ResultCmd } from './cmd/ResultCmd';
import { WarriorAvailableCmd } from './cmd/WarriorAvailableCmd';
import { FightControls, OPERATOR_MAJOR } from './FightControls';

const FADE_MS = 320;
const LOCAL_FIGHT_SPEED = 'LOCAL_FIGHT_SPEED';
const HANG_UP_FIGHT = 33;

/** The fight screen. One shows at a time. */
export class FightView extends FightControls {
  static instance: FightView | null = null;

  /** Counts down while the fight waits for the player's choice. */
  readonly waitView = this.addChildAt(new Sprite(), 2);

  /** Comes in with both sides, and begins to play. */
  initAndStart(): void {
    const { record } = this;
    WarriorAvailableCmd.lastRegTime = 0;
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut);
    this.setData(record);
    record.fightSpeed = this.chooseSpeed();
    this.speed(FightConstants.getSpeedMap()[record.fightSpeed]);
    this.checkOtherView();
    this.updateQi();
  }

  /** Lays the screen out for the stage. */
  layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
  }

  /** The parts that only some fights have. */
  checkOtherView(layout = false): void {
    this.checkFightInfo(layout);
    this.checkMajorSelectView(layout);
    this.checkAutoFight(layout);
    this.checkSpeedUp(layout);
    this.checkGiveUp(layout);
    this.checkQuickEnd(layout);
    this.checkMorale(layout);
    this.onOperator(OPERATOR_MAJOR);
    this.checkFightCondition();
  }

  /** The protagonist's skills. */
  checkMajorSelectView(layout = false): void {
    if (this.record.quickEndMode) {
      if (this.majorSelectView) this.majorSelectView.visible = false;
      return;
    }
    this.majorSelectView ??= this.addChild(new Sprite());
    this.majorSelectView.visible = true;
    this.layoutSkillList(layout);
  }

  /** What single kinds of fights tell about themselves. */
  checkFightInfo(_layout = false): void {}

  /** A fighter has joined the player's team. */
  warriorAddRefresh(_warrior: FightWarrior): void {}

  /** A wave begins or is decided: screens of fights with several waves show it. */
  initWave(): void {}
  updateWave(): void {}

  updateQi(): void {}

  updateRound(): void {}

  checkAutoSelectSkill(): void {
    if (this.record.autoFight) Dispatcher.dispatch(this, 'E_FIGHT_SKILL_AUTO_SELECT');
  }

  override waitAction(): void {
    const { record } = this;
    this.clearWaitView();
    if (record.review || record.replay) return;
    if (record.finish) {
      if (!record.receiveResult) Dispatcher.dispatch(this, 'E_CHECK_FIGHT_RESULT');
      return;
    }
    if (record.quickEnd) return;
    if (record.autoFight || !record.isPaused()) {
      if (record.isPausedEnd()) Dispatcher.dispatch(this, 'E_PAUSED_END');
      return;
    }
  }

  override clearWaitView(): void {
    this.waitView.graphics.clear();
  }

  override translateResult(action: FightResultAction): void {
    const cmd = ResultCmd.create(this, this.regTime, 1);
    cmd.action = action;
    cmd.record = this.record;
    this.register(cmd);
  }

  private chooseSpeed(): number {
    const { type } = this.record;
    const wanted = GameData.getLocalNumber(GameData.profile.id + LOCAL_FIGHT_SPEED) || 1;
    const fastest = this.checkThreeSpeedOpen() ? 3 : this.checkTwoSpeedOpen() ? 2 : 0;
    // The idle scene fights as fast as it may.
    if (type === HANG_UP_FIGHT) return fastest || wanted;
    const { speedUpEnable, speed } = this.record.getFightTypeTemplate();
    if (!speedUpEnable) return speed > 0 ? speed : 1;
    return wanted === 3 ? fastest || 1 : wanted;
  }
}
