import { GameConfig } from '@/conf/GameConfig';
import { PartnerData, type PartnerTerms } from './PartnerData';

const TERMS: PartnerTerms = {
  recruitItem: 32500001,
  upgradeItem: 32500002,
  rule: 4102,
  formationType: 11,
  features: {
    ...{ hub: 2100101, recruit: 2100102, chain: 210010104 },
    ...{ chainInfo: 210010105, chainSkills: 210010106, chainAttr: 210010107 },
  },
  sheets: {
    pool: () => GameConfig.getSheetList('dragonWarrior', 'id'),
    partner: (id) => GameConfig.getDragonWarriorTemplate(id),
    level: (id) => GameConfig.getDragonWarriorLevelTemplate(id),
    star: (templateId, star) => GameConfig.getDragonWarriorStarTemplate(templateId, star),
    talent: (templateId, level) => GameConfig.getDragonWarriorTalentTemplate(templateId, level),
    equip: (level) => GameConfig.getDragonWarriorEquipTemplate(level),
    activations: () => GameConfig.getSheetList('dragonWarriorActivate', 'id'),
  },
};

/** The dragon tournament, in which everybody starts with the same partners. */
export class DragonData extends PartnerData {
  /** The player takes part. */
  apply = false;
  /** The servers whose players meet. */
  gameNameList: string[] = [];
  /** What the player has reached in the preliminaries. */
  myInfo = { score: 0 };

  get terms(): PartnerTerms {
    return TERMS;
  }

  /** Another run: nothing of the last one is left. */
  renew(): void {
    this.apply = false;
    this.myInfo = { score: 0 };
    if (this.recruitedList.length) this.setWarriorList([]);
  }
}
