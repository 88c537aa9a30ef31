/*
 * Brings a new fighter into a running fight and fades him in. The first run makes his figure and
 * puts him on his side's list; later runs only look him up in the map and raise his alpha. The
 * entered flag keeps the two apart, so a fighter removed while he fades in is not made again.
 */
import { FightLayout } from '@/conf/FightLayout';
import type { Point } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { AbstractCmd } from './AbstractCmd';
import { sineInOut } from './easing';
import { enterField, enterSide } from './sides';

/** A summoned fighter appears on his cell. */
export class WarriorSummonCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  warrior: FightWarrior | null = null;
  point: Point | null = null;
  /** What shows over him; -1: the usual. */
  warriorFlags = -1;
  private entered = false;

  override run(currentTime: number): void {
    const { view, warrior } = this;
    if (!warrior) return;
    const frame = this.frameOf(currentTime);
    const { quickEndMode } = view.record;
    const point = this.point ?? FightLayout.getPosition(warrior.pos, warrior.side);
    const isNew = !this.entered;
    if (isNew) this.enter(warrior, point);
    const fighter = view.warriorMap[warrior.id];
    // A skipped fight still gets its fighter, as he entered above; only the fade is left out.
    if (quickEndMode || !fighter) return;
    if (isNew) view.checkFightInfo();
    if (this.isLastFrame(currentTime)) {
      fighter.alpha = 1;
      fighter.pos(point.x, point.y);
    } else fighter.alpha = sineInOut(frame, 0, 1, this.duration);
    view.adjustDepth();
  }

  override recover(): void {
    super.recover();
    this.warrior = this.point = null;
    this.warriorFlags = -1;
    this.entered = false;
  }

  private enter(warrior: FightWarrior, point: Point): void {
    const { view } = this;
    this.entered = true;
    // The figure is in the map before the side's list is refreshed. A major NPC keeps the flags
    // that enterField gave him.
    const fighter = enterField(view, warrior, point);
    if (this.warriorFlags !== -1 && !warrior.isNpcMajor()) fighter.setFlags(this.warriorFlags);
    enterSide(view, warrior);
  }
}
