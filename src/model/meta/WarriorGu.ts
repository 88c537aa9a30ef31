import { Updater } from './Updater';
import type { Warrior } from './Warrior';

/** A slot through which a spirit gu lends a warrior its attributes. */
export class WarriorGu extends Updater {
  gu: any = null;

  constructor(
    readonly warrior: Warrior,
    readonly pos: number,
  ) {
    super();
  }
}
