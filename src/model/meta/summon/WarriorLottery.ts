import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { CounterId } from '@/conf/profile/CounterId';
import type { WarriorLotteryTypeTemplate } from '@/conf/summon/summon';
import type { WarriorLotteryInfoTemplate } from '@/conf/summon/WarriorLotteryInfoTemplate';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { LimitLotteryGift } from './LimitLotteryGift';

export const [NEW_POOL, COMMON_POOL, RELATION_POOL, MEET_POOL, LIMIT_POOL] = [1, 2, 3, 4, 6];
export const POOLS = [NEW_POOL, COMMON_POOL, RELATION_POOL, MEET_POOL, LIMIT_POOL];

/** Counters of the draws that are left today, by pool. */
export const DAILY_DRAWS: Record<number, number> = { [COMMON_POOL]: 2012, [MEET_POOL]: 2019, [LIMIT_POOL]: 2018 };
/** So many draws fill the week's bar. */
export const WEEK_SPAN = 200;

const grounds: Record<number, string> = {
  [MEET_POOL]: 'ui/bg/lottery_meet_bg.jpg',
  [LIMIT_POOL]: 'ui/bg/lottery_limit_bg.jpg',
};

/** The painting behind a pool, and behind its results. */
export const groundOf = (type: number): string => grounds[type] ?? `ui/bg/warrior_lottery_bg_${type}.jpg`;

const POOL_OF_TAB: Record<number, number> = { [FeatureId.SUMMON_NEW]: NEW_POOL, [FeatureId.SUMMON_MEET]: MEET_POOL };

/** The common tab has two pools: `inner` tells the feature of the one that shows. */
export function groundOfTab(featureId = 0, inner = 0): string {
  return groundOf(POOL_OF_TAB[featureId] ?? (inner === FeatureId.SUMMON_RELATION ? RELATION_POOL : COMMON_POOL));
}

export interface PoolRecord {
  templateId: number;
  lotteryCount?: number;
  /** Left out right after a good draw. */
  ensureCount?: number;
  weekCount?: number;
  meetMap?: Record<number, number>;
  meetWarriorFormId?: number;
  warriorLotteryResetTime?: number;
}

/** One pool, and how far the player has drawn from it. */
export class WarriorLottery extends Updater {
  lotteryCount = 0;
  /** Draws since the last good one. */
  ensureCount = 0;
  weekCount = 0;
  warriorLotteryResetTime = 0;
  /** The form that he wishes for; 0: none. */
  meetWarriorFormId = 0;
  /** Form → how often the wish for it came true. */
  meetMap: Record<number, number> = {};

  limitGiftList: LimitLotteryGift[] = [];
  limitGiftMap: Record<number, LimitLotteryGift> = {};
  limitGiftTip = 0;

  readonly #templateId: number;

  constructor(templateId = 0) {
    super();
    this.#templateId = templateId;
  }

  get templateId(): number {
    return this.#templateId;
  }

  /** Infinite in a pool without a limit. */
  get restCount(): number {
    const { count } = this.getTemplate();
    return count > 0 ? Math.max(0, count - this.lotteryCount) : Number.POSITIVE_INFINITY;
  }

  /** What this day still allows. Infinite in a pool without such a limit. */
  get dayRest(): number {
    const counter = DAILY_DRAWS[this.templateId];
    return counter ? GameData.profile.getCd(counter).getValue() : Number.POSITIVE_INFINITY;
  }

  /** At the latest this draw from now is a good one. */
  get sureCount(): number {
    return this.getInfoTemplate().ensure - this.ensureCount + 1;
  }

  getTemplate(): WarriorLotteryTypeTemplate {
    return GameConfig.getWarriorLotteryTypeTemplate(this.templateId)!;
  }

  /** The level that his draws have reached. */
  getInfoTemplate(): WarriorLotteryInfoTemplate {
    const levels = this.getLevels();
    return levels.findLast(({ openLimit }) => openLimit <= this.lotteryCount) ?? levels[0];
  }

  getNextInfoTemplateByLevel(level: number): WarriorLotteryInfoTemplate | null {
    return this.getLevels().find((info) => info.level === level) ?? null;
  }

  /** So many draws in the pool's own item. */
  getItemCost(count: number): ConsumeItem {
    const { id, num } = this.getInfoTemplate().consume!;
    return ConsumeItem.createBy(id, num * count);
  }

  holdsItemsFor(count: number): boolean {
    const { id, num } = this.getItemCost(count);
    return GameData.itemData.checkItemIsEnough(id, num);
  }

  /** What the server will take for so many draws: nothing, the pool's item, or jade in its place. */
  getCost(count: number): ConsumeItem | null {
    if (this.templateId === COMMON_POOL && count === 1 && GameData.profile.getCd(CounterId.FREE_DRAWS).getValue() > 0)
      return null;
    const items = this.getItemCost(count);
    if (!this.getTemplate().useDiamond || this.holdsItemsFor(count)) return items;
    return ConsumeItem.createBy(JADE, (items.getTemplate().price?.num ?? 0) * count);
  }

  /** The week's bar is full, and nothing is drawn until its awards are taken. */
  isHeldByWeekAward(): boolean {
    if (this.templateId !== COMMON_POOL || this.weekCount < WEEK_SPAN) return false;
    return GameData.profile.simpleData.hasLotteryWeekCountAward();
  }

  initGiftList(): void {
    this.limitGiftList = GameConfig.getSheetList('warriorLimitLotteryGift', 'id').map(
      ({ id }) => (this.limitGiftMap[id] ??= new LimitLotteryGift(id)),
    );
  }

  getLimitGiftByTemplate(id: number): LimitLotteryGift | null {
    return this.limitGiftMap[id] ?? null;
  }

  private getLevels(): WarriorLotteryInfoTemplate[] {
    return GameConfig.getGroup('warriorLotteryInfo', 'type', this.templateId);
  }
}
