import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { DragonPreTargetTemplate } from '@/conf/tournament/DragonPreTargetTemplate';
import { EQUIP, LEVEL, STAR, TALENT } from './ApexWarrior';
import { PartnerData, type PartnerTerms } from './PartnerData';
import type { FinalsTerms } from './TournamentData';

const FINALS: FinalsTerms = {
  getRoundName: (type) => DragonPreTargetTemplate.getRoundName(type),
  awards: () => GameConfig.getSheetList('dragonRankAward', 'id'),
  cheer: (id) => GameConfig.getDragonSupportTypeTemplate(id),
  inspirePrice: (count) => FormulaUtil.evalDragonInspirePrice(count),
  inspireStep: 5,
};

const TERMS: PartnerTerms = {
  recruitItem: 32500001,
  upgradeItem: 32500002,
  rule: 4102,
  formationType: 11,
  growths: [LEVEL, STAR, TALENT, EQUIP],
  tabs: [210010101, 210010102, 210010103, 210010104],
  features: {
    hub: 2100101,
    recruit: 2100102,
    chain: 210010104,
    chainInfo: 210010105,
    chainSkills: 210010106,
    chainAttr: 210010107,
  },
  sheets: {
    pool: () => GameConfig.getSheetList('dragonWarrior', 'id'),
    partner: (id) => GameConfig.getDragonWarriorTemplate(id),
    level: (id) => GameConfig.getDragonWarriorLevelTemplate(id),
    star: (templateId, star) => GameConfig.getDragonWarriorStarTemplate(templateId, star),
    talent: (templateId, level) => GameConfig.getDragonWarriorTalentTemplate(templateId, level),
    equip: (level) => GameConfig.getDragonWarriorEquipTemplate(level),
    weapon: () => null,
    activations: () => GameConfig.getSheetList('dragonWarriorActivate', 'id'),
    tiers: () => GameConfig.getSheetList('dragonPreAward', 'id'),
  },
};

/** The dragon tournament, in which everybody starts with the same partners. */
export class DragonData extends PartnerData {
  /** The player takes part. */
  apply = false;
  /** The servers whose players meet. */
  gameNameList: string[] = [];

  get terms(): PartnerTerms {
    return TERMS;
  }

  get finals(): FinalsTerms {
    return FINALS;
  }

  override renew(): void {
    super.renew();
    this.apply = false;
  }
}
