import type { Callback } from '@/engine';
import type { Warrior } from './Warrior';

/** A level-up, as its screen shows it. */
export class WarriorContext {
  /** Seconds until the screen closes by itself; 0: it stays. */
  countDown = 10;

  constructor(
    readonly oldLevel: number,
    readonly newLevel: number,
    readonly warrior: Warrior,
    readonly oldLevelStrengthen: number,
    public handler: Callback = null,
  ) {}
}
