import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { cost, costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { GuAttrTemplate } from './GuAttrTemplate';
import { GuMergeColorTemplate } from './GuMergeColorTemplate';
import { GuMuLevelTemplate } from './GuMuLevelTemplate';
import { GuRumorTemplate } from './GuRumorTemplate';
import { GuTotalStarTemplate } from './GuTotalStarTemplate';
import { GuTypeTemplate } from './GuTypeTemplate';
import { GuWashTemplate } from './GuWashTemplate';

/** A gu: a small creature that links warriors. */
export class GuTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  type = 0;
  card = 0;
  assetsId = 0;
  initStar = 0;
}

/** A star of a gu. */
export class GuStarTemplate extends PropertyTemplate {
  guId = 0;
  star = 0;
  /** Partners that it can link. */
  linkNum = 0;
  consumeList = costs();
  skill = 0;

  getSkillTemplate(): SkillTemplate | null {
    return GameConfig.getSkillTemplate(this.skill);
  }
}

/** A talent of a gu, of one kind of mutation. Its attributes are the most that washing can reach. */
export class GuTalentTemplate extends PropertyTemplate {
  guId = 0;
  level = 0;
  type = 0;
  name = '';
  consumes = costs();
}

/** When a place for a linked gu opens. */
export class GuPosOpenTemplate extends Template {
  pos = 0;
  level = 0;
  star = 0;
}

/** How the gu mother feels. */
export class GuMuMoodTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  storyDesc = '';
}

/** A stage of the gu mother's soul. */
export class GuMuSoulStageTemplate extends Template {
  stage = 0;
  level = 0;
  exp = 0;
  trainConsume = cost();
  ballExp: number[] = [];
  att = 0;
  phyDef = 0;
  magDef = 0;
  hp = 0;
  totalAtt = 0;
  totalPhyDef = 0;
  totalMagDef = 0;
  totalHp = 0;
  assetsId = 0;
}

/** A care for the gu mother: 1 eat, 2 bathe, 3 play. */
export class GuMuSoulEventTemplate extends Template {
  id = 0;
  clickDialogues: string[] = [];
  rightDialogues: string[] = [];
  errorDialogues: string[] = [];

  get randomClickDialogue(): { content: string } {
    return { content: ArrayUtil.getRandom(this.clickDialogues) ?? '' };
  }

  get randomRightDialogue(): { content: string } {
    return { content: ArrayUtil.getRandom(this.rightDialogues) ?? '' };
  }

  get randomErrorDialogue(): { content: string } {
    return { content: ArrayUtil.getRandom(this.errorDialogues) ?? '' };
  }
}

export const guSheets = {
  getGuTemplate: sheet(() => GuTemplate),
  getGuAttrTemplate: sheet(() => GuAttrTemplate, 'type', 'attrType'),
  getGuMergeColorTemplate: sheet(() => GuMergeColorTemplate, 'color'),
  getGuMuLevelTemplate: sheet(() => GuMuLevelTemplate, 'level'),
  getGuMuMoodTemplate: sheet(() => GuMuMoodTemplate),
  getGuMuSoulEventTemplate: sheet(() => GuMuSoulEventTemplate),
  getGuMuSoulStageTemplate: sheet(() => GuMuSoulStageTemplate, 'stage', 'level'),
  getGuPosOpenTemplate: sheet(() => GuPosOpenTemplate, 'pos'),
  getGuRumorTemplate: sheet(() => GuRumorTemplate),
  getGuStarTemplate: sheet(() => GuStarTemplate, 'guId', 'star'),
  getGuTalentTemplate: sheet(() => GuTalentTemplate, 'guId', 'level', 'type'),
  getGuTotalStarTemplate: sheet(() => GuTotalStarTemplate, 'star'),
  getGuTypeTemplate: sheet(() => GuTypeTemplate),
  getGuWashTemplate: sheet(() => GuWashTemplate),
};
