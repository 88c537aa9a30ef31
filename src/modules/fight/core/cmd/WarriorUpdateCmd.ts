import { AbstractCmd } from './AbstractCmd';

/** A fighter's data have changed. */
export class WarriorUpdateCmd extends AbstractCmd {
  warriorId = 0;
}
