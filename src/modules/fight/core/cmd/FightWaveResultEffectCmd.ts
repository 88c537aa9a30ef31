import { AbstractCmd } from './AbstractCmd';

/** A banner tells who has won the wave. */
export class FightWaveResultEffectCmd extends AbstractCmd {
  static override readonly duration = 10;
  static override readonly lockTime = 8;

  /** 1 won, 2 lost. */
  result = 0;
}
