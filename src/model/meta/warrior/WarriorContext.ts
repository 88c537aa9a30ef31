import type { Callback } from '@/engine';
import type { Warrior } from './Warrior';

/** A level-up, as its screen shows it. */
export class WarriorContext {
  countDown = 0;

  constructor(
    readonly oldLevel: number,
    readonly newLevel: number,
    readonly warrior: Warrior,
    readonly oldLevelStrengthen: number,
    public handler: Callback = null,
  ) {}
}
