import { sheet } from '../Sheet';
import { Template } from '../Template';
import { FormationNumTemplate } from '../template/FormationNumTemplate';
import { FormationPosTemplate } from '../template/FormationPosTemplate';

/** Who may stand in formations of one kind. */
export class FormationTypeTemplate extends Template {
  id = 0;
  /** The protagonist may stay out. */
  noMajor = false;
  /** The most warriors; 0: as many as the player's level allows. */
  warriorNum = 0;
  /** Partners below that level can't join. */
  levelLimit = 0;
  /** Warriors keep their wounds from fight to fight. */
  showFormationHp = false;

  getLeveLimit(): number {
    return this.levelLimit;
  }
}

/** Fights and formations. */
export const fightSheets = {
  getFormationNumTemplate: sheet(() => FormationNumTemplate, 'level'),
  getFormationPosTemplate: sheet(() => FormationPosTemplate, 'pos'),
  getFormationTypeTemplate: sheet(() => FormationTypeTemplate),
};
