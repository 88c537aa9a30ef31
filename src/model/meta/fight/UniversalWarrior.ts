import type { WarriorTemplate } from '@/conf/warrior/WarriorTemplate';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { SIDE_ATTACKER } from './FightFormation';
import { FightWarrior } from './FightWarrior';

/** A hero on a cell of a formation that is being edited. */
export class UniversalWarrior extends FightWarrior {
  readonly #warrior: Warrior;

  constructor(warrior: Warrior) {
    super();
    this.#warrior = warrior;
  }

  /** One of the player's own. The protagonist wears what the player has chosen. */
  static create(templateId: number, pos: number): UniversalWarrior {
    const { profile, warriorData } = GameData;
    const warrior = warriorData.getWarrior(templateId)!;
    const entry = UniversalWarrior.of(warrior, pos);
    if (!warrior.isMajor()) return entry;
    return Object.assign(entry, { bodyAssets: profile.getBodyAssets(), weaponAssets: profile.getWeaponAssets() });
  }

  static of(warrior: Warrior, pos: number): UniversalWarrior {
    const entry = new UniversalWarrior(warrior);
    const { templateId, formId, level } = warrior;
    const { star, fc, hp } = warrior.getForm();
    entry.setData({ id: templateId, templateId, pos, side: SIDE_ATTACKER, formId, level, star, fc, hp });
    entry.dir = SIDE_ATTACKER;
    return entry;
  }

  /** A partner whom a tournament lends has an id of his own there. */
  override getTemplate(): WarriorTemplate {
    return this.#warrior.template;
  }
}
