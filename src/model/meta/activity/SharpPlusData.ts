import { ActivityId } from '@/conf/activity/ActivityId';
import type {
  SharpPlusAwardTemplate,
  SharpPlusExchangeTemplate,
  SharpPlusSealTemplate,
} from '@/conf/activity/activity';
import type { SharpPlusBossAwardTemplate } from '@/conf/activity/SharpPlusBossAwardTemplate';
import type { SharpPlusBossTemplate } from '@/conf/activity/SharpPlusBossTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
/** Its points. */
export const SHARP_PLUS_SCORE = 10200015;

type AwardState = 'unreached' | 'due' | 'received';

const stateOf = (isReached: boolean, isTaken: boolean): AwardState => {
  if (isTaken) return 'received';
  return isReached ? 'due' : 'unreached';
};

/** The event in which a whole server collects points together. */
export class SharpPlusData extends Updater {
  /** The theme. */
  templateId = 0;
  totalReceiveds: number[] = [];
  /** The player's own part of the server's score, and the awards for it that he has taken. */
  singleScore = 0;
  singleReceiveds: number[] = [];

  /** How often he has strengthened the seal today. */
  sealStrongCount = 0;

  /** The day's boss, the best damage of a single fight today, and the awards for it that were taken. */
  bossId = 0;
  hurt = 0;
  bossAwardReceiveds: number[] = [];

  shareCount = 0;
  lastShareTime = 0;
  /** The box for the day's first share waits. */
  canShareReceived = false;
  shareReceiveds: number[] = [];

  /** How often each exchange was made, and those that raise no red dot. */
  exchangeCounts: Record<number, number> = {};
  exchangeSilenced: number[] = [];
  /** Jade makes up for missing goods without a question, until the next login. */
  nextNoConfirm = false;

  /** What waits on each of the screens, and among the awards for his own points. */
  typeTipDic: Record<number, number> = {};
  singleTipNum = 0;

  isRunning(kind: number): boolean {
    if (!GameData.activityData.isActivityRunning(ActivityId.SHARP_PLUS)) return false;
    return !!GameConfig.getSharpPlusTemplate(this.templateId)?.typePosList.some(({ type }) => type === kind);
  }

  get totalAwardList(): SharpPlusAwardTemplate[] {
    return GameConfig.getSheetList('sharpPlusAward', 'score').filter(({ single }) => !single);
  }

  get singleAwardList(): SharpPlusAwardTemplate[] {
    return GameConfig.getSheetList('sharpPlusAward', 'score').filter(({ single }) => single);
  }

  getAwardState({ id, single, score }: SharpPlusAwardTemplate): AwardState {
    const reached = single ? this.singleScore : GameData.globalInfo.sharpPlusTotalScore;
    return stateOf(reached >= score, (single ? this.singleReceiveds : this.totalReceiveds).includes(id));
  }

  getNextSingleTemplate(): SharpPlusAwardTemplate | null {
    return this.singleAwardList.find(({ score }) => score > this.singleScore) ?? null;
  }

  /** The next strengthening of the day, if there is one. */
  getSealTemplate(): SharpPlusSealTemplate | null {
    return GameConfig.getSharpPlusSealTemplate(this.sealStrongCount + 1);
  }

  /** The first strengthening for which the player isn't active enough yet. */
  getSealNoFinishTemplate(): SharpPlusSealTemplate | null {
    return GameConfig.getSheetList('sharpPlusSeal', 'id').find((one) => !isSealFree(one)) ?? null;
  }

  getCanSealCount(): number {
    const seals = GameConfig.getSheetList('sharpPlusSeal', 'id');
    return seals.filter((one) => one.id > this.sealStrongCount && isSealFree(one)).length;
  }

  getBoss(): SharpPlusBossTemplate | null {
    return GameConfig.getSharpPlusBossTemplate(this.bossId);
  }

  getBossAwardTemplateList(): SharpPlusBossAwardTemplate[] {
    return GameConfig.getSheetList('sharpPlusBossAward', 'power').filter(({ boss }) => boss === this.bossId);
  }

  getBossAwardState({ id, hurt }: SharpPlusBossAwardTemplate): AwardState {
    return stateOf(this.hurt >= hurt, this.bossAwardReceiveds.includes(id));
  }

  /** The highest tier of damage that the player has reached today. */
  getLastBossAwardTemplate(): SharpPlusBossAwardTemplate | null {
    return this.getBossAwardTemplateList().findLast(({ hurt }) => this.hurt >= hurt) ?? null;
  }

  getShareState({ id, count }: { id: number; count: number }): AwardState {
    return stateOf(this.shareCount >= count, this.shareReceiveds.includes(id));
  }

  getExchangeCount({ id }: SharpPlusExchangeTemplate): number {
    return this.exchangeCounts[id] ?? 0;
  }

  isSoldOut(exchange: SharpPlusExchangeTemplate): boolean {
    return this.getExchangeCount(exchange) >= exchange.limitNum;
  }

  isReminded({ id }: SharpPlusExchangeTemplate): boolean {
    return !this.exchangeSilenced.includes(id);
  }
}

const isSealFree = ({ consume }: SharpPlusSealTemplate) => GameData.itemData.checkItemIsEnough(DAILY_POINTS, consume);
