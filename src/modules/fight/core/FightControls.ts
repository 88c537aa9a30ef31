import { Sprite } from '@/engine';
import { FightTimeline } from './FightTimeline';

/** The protagonist's skills, and those of the team. */
export const OPERATOR_MAJOR = 1;
export const OPERATOR_TEAM = 2;

/** What the player can press during a fight, and what he must know to do so. */
export abstract class FightControls extends FightTimeline {
  /** Whose skills are offered. */
  operatorType = OPERATOR_MAJOR;
  /** Holds the protagonist's skills; made when they are first shown. */
  majorSelectView: Sprite | null = null;

  /** What stays where it is while the field shakes. */
  readonly controlLayer = this.addChild(new Sprite());
  speedUpBtn: Sprite | null = null;
  autoFightBtn: Sprite | null = null;
  quickEndBtn: Sprite | null = null;
  giveUpBtn: Sprite | null = null;

  /** A shake moves the field, and everything but the buttons under the player's thumb. */
  override pos(x: number, y: number): this {
    this.controlLayer.pos(-x, -y);
    return super.pos(x, y);
  }

  onOperator(type: number): void {
    this.operatorType = type;
  }

  layoutSkillList(_layout = false): void {}
  checkSpeedUp(_layout = false): void {}
  checkAutoFight(_layout = false, _onlyBtn = false): void {}
  checkQuickEnd(_layout = false): void {}
  checkGiveUp(_layout = false): void {}
  checkMorale(_layout = false): void {}
  checkFightCondition(): void {}

  checkSpeedUpEnable(): boolean {
    return this.record.getFightTypeTemplate().speedUpEnable;
  }

  checkTwoSpeedOpen(): boolean {
    return false;
  }

  checkThreeSpeedOpen(): boolean {
    return false;
  }

  checkAutoFightEnable(): boolean {
    return !!this.record.attacker.getMajorWarrior();
  }

  checkQuickEndEnable(): boolean {
    return this.record.getFightTypeTemplate().quickEndEnable;
  }

  /** A side's formation has changed. */
  formationRefresh(_side: number): void {}
}
