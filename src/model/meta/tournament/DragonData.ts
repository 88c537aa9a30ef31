import { GameConfig } from '@/conf/GameConfig';
import type { DragonPreAwardTemplate } from '@/conf/tournament/tournament';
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

/** Whom the player meets next in the preliminaries. */
export interface PreTarget {
  id: number;
  name: string;
  sid: number;
  fc: number;
  score: number;
  /** The figures of his partners, the strongest first. */
  bodies: number[];
}

/** A fight of the preliminaries. */
export interface DuelRecord {
  /** 1: the player has won. */
  result: number;
  /** 8: he was the challenger. */
  type: number;
  targetName: string;
  /** What it has changed in his score. */
  score: number;
}

/** The dragon tournament, in which everybody starts with the same partners. */
export class DragonData extends PartnerData {
  /** The player takes part. */
  apply = false;
  /** The servers whose players meet. */
  gameNameList: string[] = [];
  /** What the player has reached in the preliminaries; rank 0: no place yet. */
  myInfo = { score: 0, rank: 0 };
  /** The newest first. */
  preRecordList: DuelRecord[] = [];
  /** Null: none was found. */
  targetInfo: PreTarget | null = null;

  get terms(): PartnerTerms {
    return TERMS;
  }

  /** The tier to which a score belongs. */
  getDragonPreScoreTemplate(score: number): DragonPreAwardTemplate {
    const tiers = GameConfig.getSheetList('dragonPreAward', 'id');
    return tiers.findLast(({ scoreFloor }) => scoreFloor <= score) ?? tiers[0];
  }

  setRecordList(list: DuelRecord[]): void {
    this.preRecordList = list;
  }

  /** Another run: nothing of the last one is left. */
  renew(): void {
    this.apply = false;
    this.myInfo = { score: 0, rank: 0 };
    this.preRecordList = [];
    this.scoreMemberList = [];
    this.targetInfo = null;
    if (this.recruitedList.length) this.setWarriorList([]);
  }
}
