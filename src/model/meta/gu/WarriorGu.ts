import { Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { Gu } from './Gu';

/** A slot through which a spirit gu lends a warrior its attributes. */
export class WarriorGu extends Updater {
  gu: Gu | null = null;

  constructor(
    readonly warrior: Warrior,
    readonly pos: number,
  ) {
    super();
  }
}
