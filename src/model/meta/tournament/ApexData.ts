import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { ApexPreTargetTemplate } from '@/conf/tournament/ApexPreTargetTemplate';
import type { Goods } from '@/core/ui';
import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import type { ApexTeam } from './ApexTeam';
import { EQUIP, LEVEL, STAR, TALENT, WEAPON } from './ApexWarrior';
import type { Side } from './FinalsRecords';
import { PartnerData, type PartnerTerms } from './PartnerData';
import type { FinalsTerms } from './TournamentData';

const FINALS: FinalsTerms = {
  getRoundName: (type) => ApexPreTargetTemplate.getRoundName(type),
  awards: () => GameConfig.getSheetList('apexRankAward', 'id'),
  cheer: (id) => GameConfig.getApexSupportTypeTemplate(id),
  inspirePrice: (count) => FormulaUtil.evalApexInspirePrice(count),
  inspireStep: 1,
};

const TERMS: PartnerTerms = {
  recruitItem: 32700002,
  upgradeItem: 32700003,
  rule: 8601,
  formationType: 18,
  growths: [LEVEL, STAR, TALENT, EQUIP, WEAPON],
  tabs: [310200101, 310200102, 310200103, 310200104, 310200108],
  features: {
    hub: 3102001,
    recruit: 3102002,
    chain: 310200104,
    chainInfo: 310200105,
    chainSkills: 310200106,
    chainAttr: 310200107,
  },
  sheets: {
    pool: () => GameConfig.getSheetList('apexWarrior', 'id'),
    partner: (id) => GameConfig.getApexWarriorTemplate(id),
    level: (id) => GameConfig.getApexWarriorLevelTemplate(id),
    star: (templateId, star) => GameConfig.getApexWarriorStarTemplate(templateId, star),
    talent: (templateId, level) => GameConfig.getApexWarriorTalentTemplate(templateId, level),
    equip: (level) => GameConfig.getApexWarriorEquipTemplate(level),
    weapon: (templateId, star) => GameConfig.getApexWarriorWeaponTemplate(templateId, star),
    activations: () => GameConfig.getSheetList('apexWarriorActivate', 'id'),
    tiers: () => GameConfig.getSheetList('apexPreAward', 'id'),
  },
};

/** What a day of the preliminaries has brought. It is paid from the next day on. */
export interface ApexPreRecord {
  dayTime: number;
  awardList: Goods[];
}

/** A day that has brought nothing may have no list. */
export type ApexDayRecord = Pick<ApexPreRecord, 'dayTime'> & Partial<ApexPreRecord>;

/** News of a team that wait until the player has read them. */
export interface ApexPrompt {
  promptId: number;
  teamName: string;
  leaderName: string;
}

/** The apex tournament, which three players fight together. */
export class ApexData extends PartnerData {
  myTeam: ApexTeam | null = null;
  /** The team takes part. */
  apexApply = false;
  /** The teams that can be joined, in the server's order. */
  teamList: ApexTeam[] = [];
  /** The ids of those that the player has asked. */
  applyTeamList: number[] = [];
  /** At most one of each inviter; the newest first. Event: "INVITE_LIST_UPDATE". */
  inviteList: TeamInviteInfo[] = [];
  /** When the player has last asked to become the captain. */
  lastAccuseTime = 0;
  /** Until then he has read what the team has said. */
  apexChatTime = 0;

  /** The best score of the run. */
  maxScore = 0;
  dayRecordList: ApexPreRecord[] = [];
  /** The `dayTime` of the days that were paid. */
  receiveTimeList: number[] = [];
  /** The tiers that were paid. */
  apexPreAwardIds: number[] = [];

  get terms(): PartnerTerms {
    return TERMS;
  }

  get finals(): FinalsTerms {
    return FINALS;
  }

  override get isShared(): boolean {
    return true;
  }

  override get ownSide(): Side {
    return { name: this.myTeam?.name ?? '' };
  }

  /** In the finals whole teams stand. */
  override get ownId(): number {
    return this.myTeam?.teamId ?? 0;
  }

  get teamMap(): Record<number, ApexTeam> {
    return Object.fromEntries(this.teamList.map((team) => [team.teamId, team]));
  }

  setInviteList(list: TeamInviteInfo[]): void {
    this.inviteList = list;
    this.event('INVITE_LIST_UPDATE');
  }

  /** In place of what was known of the same days; `anew`: of all. */
  setDayRecordList(records: readonly ApexDayRecord[] = [], anew = true): void {
    const others = this.dayRecordList.filter((one) => !anew && records.every(({ dayTime }) => dayTime !== one.dayTime));
    this.dayRecordList = [...others, ...records.map(({ dayTime, awardList = [] }) => ({ dayTime, awardList }))];
  }

  override renew(): void {
    super.renew();
    this.myTeam = null;
    this.apexApply = false;
    this.maxScore = 0;
    this.dayRecordList = [];
    this.receiveTimeList = [];
    this.apexPreAwardIds = [];
  }
}
