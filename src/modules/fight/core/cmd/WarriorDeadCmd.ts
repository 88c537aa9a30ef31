import { AbstractCmd } from './AbstractCmd';

/** A fighter falls and is gone. */
export class WarriorDeadCmd extends AbstractCmd {
  warriorId = 0;
}
