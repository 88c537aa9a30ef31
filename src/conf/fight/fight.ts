import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { FightTypeTemplate } from './FightTypeTemplate';
import { FormationNumTemplate } from './FormationNumTemplate';
import { FormationPosTemplate } from './FormationPosTemplate';
import { SkillTemplate } from './SkillTemplate';

/** Who may stand in formations of one kind. */
export class FormationTypeTemplate extends Template {
  id = 0;
  name = '';
  /** The protagonist may stay out. */
  noMajor = false;
  /** The most warriors; 0 or less: as many as the player's level allows. */
  warriorNum = 0;
  /** Partners below that level can't join. */
  levelLimit = 0;
  /** Warriors keep their wounds from fight to fight. */
  showFormationHp = false;

  getLevelLimit(): number {
    return this.levelLimit;
  }
}

/** A place for a line-up that the player keeps. */
export class PreinstallFormationTemplate extends Template {
  id = 0;
  /** Until he gives it another. */
  name = '';
  levelReq = 0;
}

/** A level of a trial tower. */
export class PointLevelTemplate extends Template {
  id = 0;
  /** Its number, from 0. */
  level = 0;
  name = '';
  /** The server's day on which it opens. */
  openDayLimit = 0;
  /** What is said when it is passed. */
  dialogueId = 0;
  /** The produce of a day for who stands on it. */
  awardNum = 0;
}

/** A kind of skill. */
export class SkillTypeTemplate extends Template {
  id = 0;
  name = '';
}

/** What a fighter carries after a hit. */
export class BuffTemplate extends Template {
  id = 0;
  type = 0;
  /** 1 effect, 2 colour, 3 icon. */
  display = 0;
  assets = '';
  effect = '';
  text: string[] = [];
  /** Above 0: it makes its bearer so much larger. */
  scale = 0;
}

/** How a kind of buff comes and goes. */
export class BuffTypeTemplate extends Template {
  id = 0;
  addEffect = '';
  removeAction = '';
  removeEffect = '';
}

export const fightSheets = {
  getBuffTemplate: sheet(() => BuffTemplate),
  getBuffTypeTemplate: sheet(() => BuffTypeTemplate),
  getFightTypeTemplate: sheet(() => FightTypeTemplate),
  getFormationNumTemplate: sheet(() => FormationNumTemplate, 'level'),
  getFormationPosTemplate: sheet(() => FormationPosTemplate, 'pos'),
  getFormationTypeTemplate: sheet(() => FormationTypeTemplate),
  getPointLevelTemplate: sheet(() => PointLevelTemplate),
  getPreinstallFormationTemplate: sheet(() => PreinstallFormationTemplate),
  getSkillTemplate: sheet(() => SkillTemplate),
  getSkillTypeTemplate: sheet(() => SkillTypeTemplate),
};
