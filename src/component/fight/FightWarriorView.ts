import type { Point } from '@/engine';
import { Sprite } from '@/engine';
import type { FightAction } from '@/model/meta/FightAction';
import type { FightWarrior } from '@/model/meta/FightWarrior';

/** A fighter in a fight or on a formation, with his bars and buffs. */
export class FightWarriorView extends Sprite {
  /** Shows the bars of life and morale. */
  static readonly FLAG_BARS = 1;
  /** Shows the name with the icon of his way to fight. */
  static readonly FLAG_NAME = 2;

  readonly content = this.addChild(new Sprite());
  warrior: FightWarrior | null = null;
  flags = FightWarriorView.FLAG_BARS;
  /** In a running fight. */
  inFight = false;
  nameBottom = true;
  dragable = false;

  hpView: Sprite | null = null;
  hpPercent = 0;
  moralePercent = 0;
  /** The frame at which the number of his last wound has gone. */
  hpEndFrame = 0;

  /** Where he stands for effects: his cell, or where he has run to. */
  standPoint: Point | null = null;
  /** Above 0: decides who stands before whom. */
  depth = 0;

  setWarrior(warrior: FightWarrior, _autoPlay = false, _showFormationInfo = false, _showTip = true): void {
    this.warrior = warrior;
  }

  setFlags(flags: number): void {
    this.flags = flags;
  }

  /** One frame. `render` false: counts on and draws nothing. */
  update(_render = true, _isFight = true, _force = false): void {}

  addBuff(_action: FightAction): void {}
  removeBuff(_action: FightAction): void {}
  removeAllBuff(): void {}
  /** Looks again which buffs show, when he has come back. */
  checkBuff(): void {}
  /** Hides bars and buffs while a team skill plays. */
  hideHejiInfo(_hide: boolean): void {}
  removeHejiEffect(): void {}
  updateHp(): void {}
  updateMorale(): void {}
  dead(): void {}
  clean(): void {}
}
