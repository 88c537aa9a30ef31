import { AbstractCmd } from './AbstractCmd';

/** A fighter's life changes. */
export class HPCmd extends AbstractCmd {
  warriorId = 0;
  delta = 0;
}
