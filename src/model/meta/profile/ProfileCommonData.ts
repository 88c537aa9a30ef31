import type { AchieveHideAwardTemplate, AchieveHideTotalAwardTemplate } from '@/conf/achieve/achieve';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { CounterId } from '@/conf/profile/CounterId';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';

/** Constants of the idle scene: minutes a day, minutes until the box glows, and what a skip costs. */
const [HANG_UP_MINUTES, HANG_UP_BOX_MINUTES, HANG_UP_SKIP_COST] = [4801, 4802, 4803];
const [REBATE, REBATE_DAYS] = [7426, 3];

/** How the player stands with his clan's boss. */
export type ClanBossRecord = Pick<ProfileCommonData, Extract<keyof ProfileCommonData, `clanBoss${string}`>>;

/** Counters and lists of the player that several areas of the game share. */
export class ProfileCommonData extends Updater {
  /** Features whose opening has been announced. */
  ejectedFeatureList: number[] = [];
  /** The announcement on show; quests and cut-scenes wait for it. */
  ejectedFeature: number | null = null;

  /** VIP levels whose reward was taken. */
  vipActiveList: number[] = [];
  /** VIP gift packs that were bought; null until the server has told. */
  vipLevelGiftList: number[] | null = null;
  /** When the month card could first be bought, ms. */
  monthOpenTime = 0;
  /** Type of a small game → the highest point reached in it. */
  smallGamePoint: Record<number, number> = {};

  followList: number[] = [];
  /** Bits of the donations that the player has made today, and of the score boxes that he has taken. */
  clanDonateFlag = 0;
  clanDonateAwardFlag = 0;
  clanBossScore = 0;
  /** All his damage to the clan's boss, the awards that are offered for it, and those that he has taken. */
  clanBossTotalAttHp = 0;
  clanBossTotalAttShowAwards: number[] = [];
  clanBossTotalAttAwards: number[] = [];
  /** His best attack. */
  clanBossMaxAttInfo: { hurt: number } | null = null;
  arenaRankReceiveds: number[] = [];
  elementTierAwards: number[] = [];
  resonateLevel = 0;
  openResonateTrough = 0;
  weaponForgeLevel = 0;
  weaponForgeExp = 0;
  weaponLevelReceiveds: number[] = [];
  weaponForging = false;
  /** Above 0 for each position of the spirits that is open. */
  elfPos: number[] = [];
  achieveLevel = 0;
  achieveExp = 0;
  achieveLevelReceiveds: number[] = [];
  achieveHideAwardReceiveds: number[] = [];
  achieveHideTotalAwardReceiveds: number[] = [];
  /** Dialogue → positions of the options that the player has chosen in it. */
  dialogueActionMap: Record<number, number[]> = {};
  movieCount = 0;
  movieCountReceived: number[] = [];
  mineCount = 0;
  mineRate = 0;

  /** What was paid before the server opened, NT$; when its rebate was bound, ms; and above 0 each of its days that was paid out. */
  openRebateMoney = 0;
  boundRebateTime = 0;
  openRebateReceived: Record<number, number> = {};

  /** When the hero began to idle, while he does; and when his next fight may begin. */
  hangUpStartTime = 0;
  hangUpFightTime = 0;
  /** Today's idling in ms: before that beginning, and when its awards were taken last. */
  hangUpSumTime = 0;
  hangUpReceiveTime = 0;
  hangUpTotalTime = 0;
  /** What waits on the table. */
  hangUpAwardList: Goods[] = [];

  get boundRebate(): boolean {
    return this.boundRebateTime > 0;
  }

  /** Each band of the payments brings back its own percentage. */
  get getRebateMoney(): number {
    const [limit, first, rest] = ConstantTemplate.getValueList(REBATE);
    const { openRebateMoney: money } = this;
    return Math.floor((Math.min(money, limit) * first) / 100) + Math.floor((Math.max(0, money - limit) * rest) / 100);
  }

  /** A third; the first day has what is left over, too. */
  getRebateByDay(day: number): number {
    const { getRebateMoney: sum } = this;
    return Math.floor(sum / REBATE_DAYS) + (day === 1 ? sum % REBATE_DAYS : 0);
  }

  getResonateLevel(): number {
    return this.resonateLevel;
  }

  get isHangingUp(): boolean {
    return this.hangUpStartTime > 0;
  }

  /** How long the hero may idle in a day, in ms. */
  get hangUpFullTime(): number {
    return ConstantTemplate.getIntValue(HANG_UP_MINUTES) * MINUTE;
  }

  /** The awards have piled up for long enough to be worth a tap. */
  get isHangUpBoxFull(): boolean {
    const since = this.getHangUpSumTime() - this.hangUpReceiveTime;
    const isDue = since >= ConstantTemplate.getIntValue(HANG_UP_BOX_MINUTES) * MINUTE || this.checkHangUpTime();
    return isDue && this.hangUpAwardList.length > 0;
  }

  getHangUpSumTime(): number {
    const running = this.isHangingUp ? Math.max(0, DateUtil.now() - this.hangUpStartTime) : 0;
    return Math.min(this.hangUpSumTime + running, this.hangUpFullTime);
  }

  /** Today's time is used up. */
  checkHangUpTime(): boolean {
    return this.getHangUpSumTime() >= this.hangUpFullTime;
  }

  getHangUpSkipConsume(): ConsumeItem | null {
    return GameConfig.getConstantTemplate(HANG_UP_SKIP_COST) && ConstantTemplate.getConsumeItem(HANG_UP_SKIP_COST);
  }

  /** Where the sheet has no such counter, only the server limits the day. */
  canSendFriendCrystal(): boolean {
    const sendings = GameData.profile.getCd(CounterId.CRYSTAL_GIFTS);
    return !sendings.getTemplate() || sendings.getValue() > 0;
  }

  canReceiveFriendCrystal(): boolean {
    return GameData.profile.getCd(CounterId.CRYSTAL_TAKINGS).getValue() > 0;
  }

  /** The next stage of the hidden achievements whose award was not taken. */
  getNextHideAward(): AchieveHideAwardTemplate | null {
    const stages = GameConfig.getSheetList('achieveHideAward', 'achieveCount');
    return stages.find(({ id }) => !this.achieveHideAwardReceiveds.includes(id)) ?? null;
  }

  /** The same for what all players have found together. */
  getNextHideTotalAward(): AchieveHideTotalAwardTemplate | null {
    const stages = GameConfig.getSheetList('achieveHideTotalAward', 'achieveCount');
    return stages.find(({ id }) => !this.achieveHideTotalAwardReceiveds.includes(id)) ?? null;
  }
}
