import type { ResonateTemplate } from '@/conf/warrior/ResonateTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from './WarriorFormState';

/** One of the five places in the formation of a resonance. */
export class ResonatePosition extends Flagable {
  /** The next form that the player taps goes here. */
  static readonly FLAG_CHOSEN = 1;
  /** It is empty while a form could stand here. */
  static readonly FLAG_WAITING = 2;

  /** 0: empty. */
  formId = 0;

  constructor(readonly template: ResonateTemplate) {
    super();
  }

  /** From 1. */
  get pos(): number {
    return this.template.pos;
  }

  get warriorForm(): WarriorFormState | null {
    return GameData.warriorData.formMap[this.formId] ?? null;
  }
}
