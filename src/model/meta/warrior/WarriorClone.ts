import type { WarriorGear } from '@/model/meta/gear/WarriorGear';
import { Warrior } from './Warrior';

/** A copy on which a screen plays a rise step by step, before the warrior himself changes. His gear stays with him. */
export class WarriorClone extends Warrior {
  readonly #original: Warrior;

  constructor(warrior: Warrior) {
    super(warrior.templateId);
    this.#original = warrior;
    this.setData(warrior);
  }

  override get gear(): WarriorGear {
    return this.#original.gear;
  }
}
