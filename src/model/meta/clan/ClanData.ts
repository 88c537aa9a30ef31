import type { ClanDonateScoreTemplate } from '@/conf/clan/ClanDonateScoreTemplate';
import type { ClanDonateTemplate, ClanSkillTemplate, ClanTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { DataUtil } from '@/utils/DataUtil';
import { Clan, type ClanInfo } from './Clan';
import type { ClanBattleInfo } from './ClanBattleInfo';
import type { ClanBattleLastRecordInfo } from './ClanBattleLastRecordInfo';
import type { ClanMember } from './ClanMember';
import { ClanPos } from './ClanPos';
import type { ClanBattleRank, ClanRank } from './ClanRank';

const FIRST_SKILL = 1001;
/** What a record of the own clan may leave out: numbers that are 0, and a switch that is off. */
const UNSAID = {
  exp: 0,
  vitality: 0,
  horn: '',
  handJoin: false,
  applyFc: 0,
  changeNameCount: 0,
  elder: 0,
  elite: 0,
  donateScore: 0,
};

/** The player's clan, and the others of his server. Event: "CLAN_LIST_UPDATE". */
export class ClanData extends Updater {
  clan: Clan | null = null;
  /** As the last answer has listed them. */
  clanList: Clan[] = [];
  /** How many clans the server has. */
  total = 0;
  /** The clans in the order of their ranks. */
  rankList: ClanRank[] = [];

  /** Applications that wait, for elders and the leader; and until when a prompt tells of them. */
  applyNum = 0;
  applyTime = 0;
  /** Whether the way to the clan may have a red dot: for joining one, and for its shop. */
  showJoinRed = false;
  shopRed = false;

  /** Null until the server has told of a battle. */
  clanBattleInfo: ClanBattleInfo | null = null;
  /** The clan came too late for the battle that is on. */
  isNewClan = false;
  /** How the last battle has ended, until the player has seen it. */
  lastRecord: ClanBattleLastRecordInfo | null = null;
  clanBattleRankList: ClanBattleRank[] = [];
  /** 0 for a clan without a place. */
  clanBattleRankNum = 0;

  /** The player among the members. */
  get self(): ClanMember | null {
    return this.clan?.getMemberById(GameData.profile.id) ?? null;
  }

  /** The player is an elder or the leader. */
  get isOfficer(): boolean {
    return !!this.clan && GameData.profile.clanPos >= ClanPos.ELDER;
  }

  /** A feature is open, and the player has a clan to use it in. */
  canUse(featureId: number): boolean {
    return !!this.clan && GameData.featureData.isFeatureOpen(featureId);
  }

  /** Donations that the player could make now. */
  get donateNum(): number {
    return GameConfig.getSheetList('clanDonate', 'id').filter((level) => this.canDonate(level)).length;
  }

  /** It is still open today, and the player can pay it. */
  canDonate(level: ClanDonateTemplate): boolean {
    return !this.hasDonated(level) && (!level.consume || GameUtil.checkItemConsume(level.consume));
  }

  /** What comes with the profile. */
  override setData({ clan, applyNum }: { clan: ClanInfo | null; applyNum: number }): void {
    this.applyNum = applyNum;
    // The battle was that of the clan before.
    if (this.clan && this.clan.id !== clan?.id) Object.assign(this, { clanBattleInfo: null, lastRecord: null });
    if (!clan) this.clan = null;
    // Donations may have been made while the line was down.
    else this.setClan({ ...clan, donateList: null });
  }

  /** All of the own clan, also of its forest while one is open. */
  setClan(record: ClanInfo): void {
    this.updateClan({ clanForest: null, freeNum: 0, forestNum: 0, ...record });
  }

  /** All but the forest. The clan stays the same object for as long as the player is in it. */
  updateClan(given: ClanInfo): void {
    const record = { ...UNSAID, ...given };
    if (this.clan?.id === record.id) this.clan.setData(record);
    else this.clan = Clan.create(record);
    this.clan.update();
    // It has come with the clan, and has screens of its own.
    const { clanForest } = this.clan;
    if (clanForest instanceof Updater) clanForest.update();
  }

  setClanList(clans: Clan[]): void {
    this.clanList = clans;
    this.event('CLAN_LIST_UPDATE');
  }

  /** Something of a clan in the list has changed. */
  updateListed(record: ClanInfo): void {
    const clan = this.getClanById(record.id);
    clan?.change(record);
  }

  getClanById(id: number): Clan | null {
    return this.clanList.find((clan) => clan.id === id) ?? null;
  }

  /** To how many clans the player has applied. */
  getAppliedNum(): number {
    return this.clanList.filter(({ apply }) => apply).length;
  }

  /** The three best clans, by rank. */
  getClanMapTop3(): Record<number, ClanRank> {
    return Object.fromEntries(this.rankList.filter(({ rank }) => rank <= 3).map((clan) => [clan.rank, clan]));
  }

  /** The same for the battles. */
  getClanBattleMapTop3(): Record<number, ClanBattleRank> {
    return Object.fromEntries(this.clanBattleRankList.filter(({ rank }) => rank <= 3).map((clan) => [clan.rank, clan]));
  }

  hasDonated(level: ClanDonateTemplate): boolean {
    return DataUtil.hasFlag(GameData.profile.commonData.clanDonateFlag, level.getDonateFlag());
  }

  /** A box that the clan has `reached` is `due` only for those who have donated today. */
  getBoxState(box: ClanDonateScoreTemplate): 'closed' | 'reached' | 'due' | 'taken' {
    const { clanDonateFlag, clanDonateAwardFlag } = GameData.profile.commonData;
    if (DataUtil.hasFlag(clanDonateAwardFlag, box.getDonateScoreFlag())) return 'taken';
    if ((this.clan?.donateScore ?? 0) < box.score) return 'closed';
    return clanDonateFlag > 0 ? 'due' : 'reached';
  }

  /** The step that the player learns next; null when he has them all. */
  getNextSkill(): ClanSkillTemplate | null {
    const learnt = GameConfig.getClanSkillTemplate(GameData.profile.clanSkill);
    return learnt ? learnt.getNextTemplate() : GameConfig.getClanSkillTemplate(FIRST_SKILL);
  }

  /** The clan is far enough for this step. */
  allowsSkill({ level }: ClanSkillTemplate): boolean {
    return level <= (this.clan?.getTemplate()?.skillLevel ?? 0);
  }

  /** The first level of a clan that allows steps of this level. */
  getClanTemplateBySkill(level: number): ClanTemplate | null {
    return GameConfig.getSheetList('clan', 'level').find(({ skillLevel }) => skillLevel >= level) ?? null;
  }
}
