import { Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';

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
