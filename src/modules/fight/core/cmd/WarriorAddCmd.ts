/*
 * Puts a warrior on the field on its first run, then moves him frame by frame along an arc to his
 * landing point. The last frame, or quick mode, sets him exactly there, fully visible and with his
 * life bar up to date. Spirits start from a cell of their own and don't join their side's
 * formation here.
 */
import { FightLayout } from '@/conf/FightLayout';
import type { Point } from '@/engine';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { AbstractCmd } from './AbstractCmd';
import { sineInOut } from './easing';
import { enterField, enterSide } from './sides';

/** Spirits come from here, and higher than others. */
const ELF_CELL = 10;
const ELF_ARC = 100;
const ARC = 40;
const BEHIND = -400;
/** He may set out where he can be seen, so he shows by and by. */
const FADE_FRAMES = 4;

/** A fighter flies in to his cell. */
export class WarriorAddCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  warrior: FightWarrior | null = null;
  /** Where he lands, if not on his cell. */
  point: Point | null = null;
  private entered = false;

  override run(currentTime: number): void {
    const { view, warrior } = this;
    if (!warrior) return;
    this.point ??= FightLayout.getPosition(warrior.pos, warrior.side);
    const { point } = this;
    const frame = this.frameOf(currentTime);
    // Entering depends on the flag and not on the first frame, so a command that runs late still
    // brings him in. If he leaves the field during the flight, he isn't entered again.
    if (!this.entered) this.enter(warrior, point);
    const fighter = view.warriorMap[warrior.id];
    if (!fighter) return;
    if (view.record.quickEndMode || this.isLastFrame(currentTime)) {
      fighter.pos(point.x, point.y).alpha = 1;
      fighter.updateHp();
      if (view.record.quickEndMode) return;
    } else {
      const isElf = warrior.isElf();
      const start = isElf
        ? FightLayout.getPosition(ELF_CELL, warrior.side)
        : FightLayout.getPositionFront(warrior.pos, warrior.side, BEHIND);
      // The first four frames give 0.25, 0.5, 0.75 and 1.
      fighter.alpha = Math.min(1, frame / FADE_FRAMES);
      // The arc is highest halfway: with 8 frames, the fourth lifts him by the full 40, or 100 for
      // a spirit, and the seventh by about 15 or 38.
      const lift = (isElf ? ELF_ARC : ARC) * Math.sin((Math.PI * frame) / this.duration);
      fighter.pos(
        sineInOut(frame, start.x, point.x - start.x, this.duration),
        sineInOut(frame, start.y, point.y - start.y, this.duration) - lift,
      );
    }
    view.adjustDepth();
  }

  override recover(): void {
    super.recover();
    // The fighter keeps the point as his standPoint, so the command only drops its reference and
    // must not change the point.
    this.warrior = this.point = null;
    this.entered = false;
  }

  private enter(warrior: FightWarrior, point: Point): void {
    const { view } = this;
    this.entered = true;
    const fighter = enterField(view, warrior, point);
    fighter.inFight = true;
    fighter.standPoint = point;
    if (warrior.isElf()) fighter.setFlags(0);
    else enterSide(view, warrior, true);
    view.adjustDepth();
  }
}
