import { GameConfig } from '@/conf/GameConfig';
import type { GuMuLevelTemplate } from '@/conf/gu/GuMuLevelTemplate';
import type { GuMuMoodTemplate } from '@/conf/gu/gu';
import { DateUtil } from '@/utils/DateUtil';
import { GuMuInfo, type InvitationRecord } from './GuMuInfo';
import { GuMuLevelAward } from './GuMuLevelAward';
import { GuMuSoul } from './GuMuSoul';

/** What the server tells of the player's gu mother. */
export type GuMuRecord = Pick<
  GuMu,
  | 'name'
  | 'mood'
  | 'exp'
  | 'level'
  | 'changeNameCount'
  | 'matchCount'
  | 'matchLevel'
  | 'received'
  | 'nextBornTime'
  | 'lastSendTime'
  | 'levelAwardReceiveds'
  | 'guMuSoulStage'
  | 'guMuSoulLevel'
  | 'guMuSoulExp'
  | 'guMuSoulTrainConsumes'
  | 'guMuBallExp'
  | 'guMuSoulCurrEvent'
  | 'lastGuMuSoulEventTime'
>;

/** Her record as it comes: a 0 and a flag that is off may be left out. */
export type GuMuNews = Partial<GuMuRecord>;

/** The gu mother. Every player has one; with another player's she breeds gu. */
export class GuMu extends GuMuSoul {
  name = '';
  mood = 0;
  exp = 0;
  level = 1;
  changeNameCount = 0;
  /** Breedings so far, with the one that runs. */
  matchCount = 0;
  /** The partner's level, until the award is taken; else 0. */
  matchLevel = 0;
  /** Nothing runs, and no award waits. */
  received = true;
  nextBornTime = 0;
  /** When she was last offered to all; 0 for never. */
  lastSendTime = 0;
  levelAwardReceiveds: number[] = [];
  /** Invitations that the server has announced and not listed yet. */
  inviteNum = 0;
  invitePrompt = false;
  inviteInfos: GuMuInfo[] = [];

  readonly #awards: Record<number, GuMuLevelAward> = {};

  /** She who breeds hasn't received anything; she who doesn't has no partner and no time. */
  override setData(record: Partial<GuMuRecord> | null | undefined): void {
    if (record) super.setData({ exp: 0, received: false, matchLevel: 0, nextBornTime: 0, lastSendTime: 0, ...record });
  }

  getLevel(): number {
    return this.level;
  }

  getLevelTemplate(): GuMuLevelTemplate | null {
    return GameConfig.getGuMuLevelTemplate(this.level);
  }

  /** Null at the last level. */
  getNextLevelTemplate(): GuMuLevelTemplate | null {
    return GameConfig.getGuMuLevelTemplate(this.level + 1);
  }

  getMoodTemplate(): GuMuMoodTemplate | null {
    return GameConfig.getGuMuMoodTemplate(this.mood);
  }

  /** From the match until the award is taken. */
  get hasMatch(): boolean {
    return !this.received;
  }

  isBeingBorn(): boolean {
    return this.nextBornTime > DateUtil.now();
  }

  /** By the levels that have an award. */
  get levelMap(): Readonly<Record<number, GuMuLevelAward>> {
    for (const { level, awards } of GameConfig.getSheetList('guMuLevel', 'level')) {
      if (awards.length) this.#awards[level] ??= new GuMuLevelAward(level);
    }
    return this.#awards;
  }

  get levelList(): GuMuLevelAward[] {
    return Object.values(this.levelMap);
  }

  /** Finds out which level awards wait, and counts them. */
  checkLevelTipNum(): number {
    for (const award of this.levelList) {
      const isReceived = this.levelAwardReceiveds.includes(award.level);
      award.setFlag(GuMuLevelAward.FLAG_RECEIVED, isReceived);
      award.setFlag(GuMuLevelAward.FLAG_DUE, !isReceived && award.level <= this.level);
    }
    return this.levelList.filter((award) => award.hasFlag(GuMuLevelAward.FLAG_DUE)).length;
  }

  setInviteInfos(list: readonly InvitationRecord[] = []): void {
    this.inviteInfos = list.map(GuMuInfo.create);
  }
}
