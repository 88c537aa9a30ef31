import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { cost, costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { MajorSkillTemplate } from './MajorSkillTemplate';
import { ResonateTemplate } from './ResonateTemplate';
import { WarriorAwakenStageTemplate } from './WarriorAwakenStageTemplate';
import { WarriorElementTemplate } from './WarriorElementTemplate';
import { WarriorFormTemplate } from './WarriorFormTemplate';
import { WarriorPhotoTemplate } from './WarriorPhotoTemplate';
import { WarriorTemplate } from './WarriorTemplate';

/** A position in which the protagonist wears a skill. */
export class MajorSkillOpenTemplate extends Template {
  /** 1 active, 2 passive. */
  type = 0;
  pos = 0;
  levelLimit = 0;
}

/** A level of a team skill, whose id is that of its row among the skills. Level 0 is the skill while it is locked. */
export class TeamSkillTemplate extends Template {
  id = 0;
  level = 0;
  /** Each of these teams of heroes can strike it, the protagonist among them. */
  groups: number[][] = [];
  /** The proficiency that leads out of this level. */
  exp = 0;
  /** What it takes to reach this level. */
  majorStarLimit = 0;
  warriorStarLimit = 0;
  dramaLimit = 0;
  consume = costs();
}

/** A floor of the resonance arena, and what it brings when all its points are won. */
export class ResonatePointFloorTemplate extends Template {
  id = 0;
  floor = 0;
  awards: AwardItem[] = [];
}

/** A fight of the resonance arena. */
export class ResonatePointTemplate extends Template {
  id = 0;
  /** A row of the floors. */
  floorId = 0;
  /** Its place on the floor, from 1 at the bottom. */
  level = 0;
  /** 1: a small one. */
  type = 0;
  name = '';
  /** The forms of those who guard it, team by team. */
  teams: number[][] = [];
}

/** A level of all resonances: all that it adds to every hero, and the cost of leaving it. */
export class ResonateLevelTemplate extends PropertyTemplate {
  level = 0;
  consumeList = costs();

  /** What the next levels unlock. */
  getNextUnlockPos(): ResonateTemplate | null {
    return GameConfig.getSheetList('resonate', 'level').find((one) => one.level > this.level) ?? null;
  }

  getAllProperties(): string[] {
    return PropertyConstants.getValueDescList(this, PropertyConstants.SECONDARR_PROP_LV_LIST, 0, ' +', '#g');
  }
}

/** A slot of the resonance platform. */
export class ResonateTroughTemplate extends Template {
  id = 0;
  /** Unlocks it. */
  consumeList = costs();
}

/** What a level asks and gives. */
export class WarriorLevelTemplate extends Template {
  /** The level. */
  id = 0;
  /** Experience that a partner needs for the next one. */
  exp = 0;
  /** The same for the protagonist. */
  majorExp = 0;
  /** The stamina that the level brings, and all that the protagonist can hold at it. */
  strengthen = 0;
  strengthenMax = 0;

  getRealExp(major: boolean): number {
    return major ? this.majorExp : this.exp;
  }

  getNextTemplate(): WarriorLevelTemplate | null {
    return GameConfig.getWarriorLevelTemplate(this.id + 1);
  }
}

/** A star of a form: what it costs, and the attributes that its ten steps and the rise after them bring. */
export class WarriorStarTemplate extends PropertyTemplate {
  formId = 0;
  star = 0;
  consumeList = costs();
  /** One of its steps. */
  stepConsumeList = costs();
  /** What the form fights with from this star on. */
  commonSkillId = 0;
  finalSkillId = 0;
  /** The talent that comes with the star. */
  activationSkillId = 0;

  getNextTemplate(): WarriorStarTemplate | null {
    return GameConfig.getWarriorStarTemplate(this.formId, this.star + 1);
  }
}

/** A step of the five energies. Ten of them light the nodes of a level, the eleventh breaks through to the next. */
export class WarriorGasTemplate extends PropertyTemplate {
  level = 0;
  stage = 0;
  /** The warrior's level that it needs. */
  limitLevel = 0;
  consume = costs();
  /** Fragments of the form. */
  needNum = 0;
}

/** What forms of a star are worth in fragments. */
export class WarriorStarLevelTemplate extends Template {
  star = 0;
  /** To unlock the form. */
  recruitNum = 0;
  fragmentNum = 0;
}

/** A talent level of forms of one type: the cost of reaching it, and all attributes that the talent gives there. */
export class WarriorTalentTemplate extends PropertyTemplate {
  type = 0;
  level = 0;
  exp = 0;
  /** For one step of experience. */
  consumes = costs();
  /** For the level itself. */
  consumeList = costs();
  warriorLevelReq = 0;
  warriorStarReq = 0;
}

/** A level of cultivation: the cost of reaching it, and the attributes that the five values give on the way there. */
export class WarriorFosterTemplate extends PropertyTemplate {
  level = 0;
  /** One refinement. */
  fosterConsume = cost();
  /** The breakthrough. */
  upgradeConsume = cost();
  levelLimit = 0;
  /** Each of the five values is full there. */
  fosterMax = 0;
  /** The breakthrough multiplies what they have given. */
  breachRate = 1;
}

/** A step within a stage of awakening, with the attributes it adds. */
export class WarriorAwakenLevelTemplate extends PropertyTemplate {
  formId = 0;
  stage = 0;
  level = 0;
  consumes = costs();
}

/** A level of a skill that awakens. */
export class WarriorAwakenSkillTemplate extends Template {
  id = 0;
  level = 0;
  skillId = 0;
  consumes = costs();
}

/** A form's story. */
export class WarriorStoryTemplate extends Template {
  id = 0;
  story = '';
}

/** A fighting attribute. */
export class WarriorFightAttrTemplate extends Template {
  id = '';
  name = '';
  /** Fighting capacity of one point. */
  fc = 0;
}

/** A main attribute, and how it moves the fighting ones. */
export class WarriorMainAttrTemplate extends Template {
  id = '';
  name = '';
  fightAttrList: { fightAttr: string; effect: number }[] = [];
}

/** A title that stands over the name. */
export class WarriorTitleTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  awards: AwardItem[] = [];
}

/** A colour for titles, by the item that unlocks it. */
export class WarriorTitleColorTemplate extends Template {
  id = 0;
  /** Everybody has it. */
  original = false;
}

export const warriorSheets = {
  getMajorSkillTemplate: sheet(() => MajorSkillTemplate, 'id', 'formId', 'level'),
  getMajorSkillOpenTemplate: sheet(() => MajorSkillOpenTemplate, 'type', 'pos'),
  getResonateTemplate: sheet(() => ResonateTemplate),
  getResonateLevelTemplate: sheet(() => ResonateLevelTemplate, 'level'),
  getResonatePointFloorTemplate: sheet(() => ResonatePointFloorTemplate),
  getResonatePointTemplate: sheet(() => ResonatePointTemplate),
  getResonateTroughTemplate: sheet(() => ResonateTroughTemplate),
  getTeamSkillTemplate: sheet(() => TeamSkillTemplate, 'id', 'level'),
  getWarriorTemplate: sheet(() => WarriorTemplate),
  getWarriorAwakenLevelTemplate: sheet(() => WarriorAwakenLevelTemplate, 'formId', 'stage', 'level'),
  getWarriorAwakenSkillTemplate: sheet(() => WarriorAwakenSkillTemplate, 'id', 'level'),
  getWarriorAwakenStageTemplate: sheet(() => WarriorAwakenStageTemplate, 'formId', 'stage'),
  getWarriorElementTemplate: sheet(() => WarriorElementTemplate),
  getWarriorFightAttrTemplate: sheet(() => WarriorFightAttrTemplate),
  getWarriorFormTemplate: sheet(() => WarriorFormTemplate),
  getWarriorFosterTemplate: sheet(() => WarriorFosterTemplate, 'level'),
  getWarriorGasTemplate: sheet(() => WarriorGasTemplate, 'level', 'stage'),
  getWarriorLevelTemplate: sheet(() => WarriorLevelTemplate),
  getWarriorMainAttrTemplate: sheet(() => WarriorMainAttrTemplate),
  getWarriorPhotoTemplate: sheet(() => WarriorPhotoTemplate, 'formId', 'order'),
  getWarriorStarTemplate: sheet(() => WarriorStarTemplate, 'formId', 'star'),
  getWarriorStarLevelTemplate: sheet(() => WarriorStarLevelTemplate, 'star'),
  getWarriorStoryTemplate: sheet(() => WarriorStoryTemplate),
  getWarriorTalentTemplate: sheet(() => WarriorTalentTemplate, 'type', 'level'),
  getWarriorTitleTemplate: sheet(() => WarriorTitleTemplate),
  getWarriorTitleColorTemplate: sheet(() => WarriorTitleColorTemplate),
};
