import { ClanDonateScoreTemplate } from '@/conf/clan/ClanDonateScoreTemplate';
import type { ClanBossTemplate, ClanTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { type Fields, Updater } from '@/model/meta/Updater';
import type { ClanApply } from './ClanApply';
import type { ClanDonate } from './ClanDonate';
import type { ForestRecord } from './ClanForest';
import type { GuardsRecord } from './ClanGuards';
import { ClanMember, type ClanMemberRecord } from './ClanMember';
import type { ClanRecord } from './ClanRecord';

const WAN = 10_000;
/** A member's record may leave that out. */
const IDLE = { contribution: 0, weekContribution: 0, online: false, logoutTime: 0 };

/** A clan as the server tells of it. Only members get more than its face. */
export interface ClanInfo extends Omit<Fields<Clan>, 'memberList'> {
  id: number;
  memberList?: ClanMemberRecord[];
}

/** A clan in the order of the damage that its members have done to its boss. */
export interface ClanBossRank {
  clanId: number;
  rank: number;
  name: string;
  level: number;
  badgeId: number;
  clanBossScore: number;
}

/** The player's own clan, or one of the list. Event: "CLAN_MEMBER_LIST_UPDATE". */
export class Clan extends Updater {
  id = 0;
  name = '';
  level = 0;
  badgeId = 0;
  rank = 0;
  leaderId = 0;
  leaderName = '';
  /** How many there are, and how many of them hold these positions. The server counts. */
  members = 0;
  elder = 0;
  elite = 0;
  totalFc = 0;

  /** The least power of an applicant. */
  applyFc = 0;
  /** Applications wait for an answer; else they pass at once. */
  handJoin = false;
  /** In the list: the player has applied here. */
  apply = false;

  /** Within its level. */
  exp = 0;
  vitality = 0;
  /** The announcement. */
  horn = '';
  /** Renames that are still free. */
  changeNameCount = 0;
  /** By position, then by power. */
  memberList: ClanMember[] = [];
  /** Null until it was asked for. */
  applyList: ClanApply[] | null = null;
  /** The newest first. */
  recordList: ClanRecord[] = [];

  /** Which score boxes there are today. A new level of the clan changes them only tomorrow. */
  donateLevel = 0;
  donateScore = 0;
  /** The newest last. Null until it was asked for. */
  donateList: ClanDonate[] | null = null;

  clanBossLevel = 0;
  /** All clans by what they have done to their bosses, and the place of this one; 0: none. Null until it was told. */
  clanBossScoreRankList: ClanBossRank[] | null = null;
  bossScoreRankNum = 0;
  /** As the server has sent them until somebody asks `guardsOf` and `forestOf`. */
  guards: GuardsRecord | null = null;
  clanForest: ForestRecord | null = null;
  /** Forests that can still be opened for nothing, and how many were opened this week. */
  freeNum = 0;
  forestNum = 0;

  static create(record: ClanInfo): Clan {
    const clan = new Clan();
    clan.setData(record);
    return clan;
  }

  /** The least power of an applicant, in ten thousands. */
  get showApplyFc(): number {
    return Math.floor(this.applyFc / WAN);
  }

  /** How many its level has room for. */
  get memberLimit(): number {
    return this.getTemplate()?.member ?? 0;
  }

  getTemplate(): ClanTemplate | null {
    return GameConfig.getClanTemplate(this.level);
  }

  getTotalFc(): number {
    return this.totalFc;
  }

  getMemberById(profileId: number): ClanMember | null {
    return this.memberList.find((member) => member.profileId === profileId) ?? null;
  }

  /** Those who have fought the boss, the best first. */
  getPlayerList(): ClanMember[] {
    const fighters = this.memberList.filter(({ bossScoreRank }) => bossScoreRank > 0);
    return fighters.sort((a, b) => a.bossScoreRank - b.bossScoreRank);
  }

  /** The three best of them, by place. */
  getPlayerMapTop3(): Record<number, ClanMember> {
    return Object.fromEntries(
      this.getPlayerList()
        .slice(0, 3)
        .map((member) => [member.bossScoreRank, member]),
    );
  }

  getBossTemplate(): ClanBossTemplate | null {
    return GameConfig.getClanBossTemplate(this.clanBossLevel);
  }

  getApplyListProfileIds(): number[] {
    return this.applyList?.map(({ profileId }) => profileId) ?? [];
  }

  /** Today's score boxes, the first to be reached first. */
  getDonateBoxes(): ClanDonateScoreTemplate[] {
    return [...ClanDonateScoreTemplate.getLevelTemplateList(this.donateLevel)].sort(
      (a, b) => a.awardLevel - b.awardLevel,
    );
  }

  override setData({ memberList, ...fields }: ClanInfo): void {
    super.setData(fields);
    if (!memberList) return;
    this.memberList = memberList.map((record) => this.takeMember(record));
    this.setMemberUpdate();
  }

  addMember(record: ClanMemberRecord): void {
    const member = this.takeMember(record);
    if (!this.memberList.includes(member)) this.memberList.push(member);
    this.setMemberUpdate();
  }

  removeMember(profileId: number): void {
    this.memberList = this.memberList.filter((member) => member.profileId !== profileId);
    this.setMemberUpdate();
  }

  /** To be called when the members or their positions have changed. */
  setMemberUpdate(): void {
    this.memberList.sort((a, b) => b.clanPos - a.clanPos || b.fc - a.fc);
    this.event('CLAN_MEMBER_LIST_UPDATE');
  }

  /** Screens keep a member, so one who is known stays the same object. */
  private takeMember(record: ClanMemberRecord): ClanMember {
    const member = this.getMemberById(record.profileId) ?? new ClanMember();
    member.change({ ...IDLE, ...record });
    return member;
  }
}
