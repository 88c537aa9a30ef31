import { LuckyWheelTemplate } from '@/conf/activity/wheels';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { LuckyWheelGift } from './LuckyWheelGift';
import { LuckyWheelItem } from './LuckyWheelItem';
import { luckyWheels } from './luckyWheels';

/** How a round stands. */
export interface WheelRecord {
  selectIndex?: number;
  turnCount?: number;
  /** Draws that are left, by award. */
  nums: Record<number, number>;
  /** How many were bought, by pack. */
  gifts: Record<number, number>;
}

/** The wheel begins at its foot, so that no sector is cut by the place where angles start anew. */
const FIRST_ANGLE = 90;
const ROUND = 360;
/** How much wider the sectors of large awards are. */
const BROAD = 1.25;

/** A wheel of luck. Flag 1: a quest can be handed in. Flag 2: a free pack is left. */
export class LuckyWheelData extends Flagable {
  static readonly FLAG_QUESTS = 1;
  static readonly FLAG_GIFT = 2;

  /** Among the final prizes; -1: none was chosen. */
  selectIndex = -1;
  /** Turns of this round. */
  turnCount = 0;
  /** The wheel shows its results without turning. */
  skipAni = false;
  /** In the order of the wheel. Those that are used up stay. */
  luckyWheelItemList: LuckyWheelItem[] = [];
  luckyWheelItemMap: Record<number, LuckyWheelItem> = {};
  giftList: LuckyWheelGift[] = [];

  readonly #activityId: number;

  constructor(activityId: number = luckyWheels.luckyWheel.activityId) {
    super();
    this.#activityId = activityId;
  }

  override setData({ selectIndex = 0, turnCount = 0, nums = {}, gifts = {} }: WheelRecord): void {
    const activityId = this.#activityId;
    if (!this.luckyWheelItemList.length) {
      const items = GameConfig.getGroup('luckyWheel', 'activity', activityId).map(({ id }) => new LuckyWheelItem(id));
      this.luckyWheelItemList = items.sort((a, b) => a.templateId - b.templateId);
      this.luckyWheelItemMap = Object.fromEntries(items.map((item) => [item.templateId, item]));
      const packs = GameConfig.getGroup('luckyWheelGift', 'activity', activityId);
      this.giftList = packs.map(({ id }) => new LuckyWheelGift(id));
    }
    this.selectIndex = selectIndex;
    this.turnCount = turnCount;
    for (const item of this.luckyWheelItemList) item.hasNum = nums[item.templateId] ?? 0;
    for (const gift of this.giftList) gift.count = gifts[gift.templateId] ?? 0;
  }

  /** Lays the sectors out anew, as wide as the draws that are left allow. True when one has to move. */
  sortWheelItemList(): boolean {
    const widthOf = ({ hasNum, templateId }: LuckyWheelItem) => {
      const type = GameConfig.getLuckyWheelTemplate(templateId)?.type;
      return hasNum > 0 ? (type === LuckyWheelTemplate.NORMAL ? 1 : BROAD) : 0;
    };
    const whole = this.luckyWheelItemList.reduce((sum, item) => sum + widthOf(item), 0);
    let angle = FIRST_ANGLE;
    let hasMoved = false;
    for (const item of this.luckyWheelItemList) {
      const areaAngle = whole ? (widthOf(item) / whole) * ROUND : 0;
      const centerAngle = angle + areaAngle / 2;
      hasMoved ||= Math.abs(item.areaAngle - areaAngle) > 0.01 || Math.abs(item.centerAngle - centerAngle) > 0.01;
      Object.assign(item, { areaAngle, centerAngle });
      angle += areaAngle;
    }
    return hasMoved;
  }

  /** The sectors move to where they belong, and the counts show. */
  refreshItems(): void {
    for (const item of this.luckyWheelItemList) item.update();
  }

  /** A turn that stops there ends the round. */
  isFinal(templateId: number): boolean {
    return GameConfig.getLuckyWheelTemplate(templateId)?.type === LuckyWheelTemplate.FINAL;
  }

  getFinalAwards(): AwardItem[] {
    const rows = GameConfig.getGroup('luckyWheelFinal', 'activity', this.#activityId);
    return rows.flatMap(({ award }) => award ?? []);
  }

  getFinalAward(): AwardItem | null {
    return this.getFinalAwards()[this.selectIndex] ?? null;
  }

  /** What the player has settled for as long as he is logged in outlasts a lost connection. */
  override dropData(): void {
    this.selectIndex = -1;
    this.turnCount = this.flags = 0;
    if (!GameData.reconnect) this.skipAni = false;
  }
}
