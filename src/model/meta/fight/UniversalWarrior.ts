import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { SIDE_ATTACKER } from './FightFormation';
import { FightWarrior } from './FightWarrior';

/** One of the player's heroes on a cell of a formation that is being edited. */
export class UniversalWarrior extends FightWarrior {
  static create(templateId: number, pos: number): UniversalWarrior {
    const entry = new UniversalWarrior();
    const warrior = GameData.warriorData.getWarrior(templateId)!;
    const { formId, level } = warrior;
    const { star, fc, hp } = warrior.getForm();
    entry.setData({ id: templateId, templateId, pos, side: SIDE_ATTACKER, formId, level, star, fc, hp });
    entry.dir = SIDE_ATTACKER;
    return entry;
  }

  getWarrior(): Warrior {
    return GameData.warriorData.getWarrior(this.templateId)!;
  }
}
