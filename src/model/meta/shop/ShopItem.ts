import { GameConfig } from '@/conf/GameConfig';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { buyerText } from './buyerText';

/** What the server tells of a good. */
export interface ShopItemRecord {
  templateId: number;
  bought?: number;
  /** When it was last bought, ms. */
  refreshTime?: number;
}

/** Whether a time lies in the present period, by the kind of the purchase limit. The first kind never begins anew. */
const periods: Record<number, (time: number) => boolean> = {
  2: (time) => DateUtil.isToday(time),
  3: (time) => DateUtil.checkSameWeek(time, DateUtil.now()),
  4: (time) => DateUtil.checkSameMonth(time, DateUtil.now()),
};

/** How many of a record count against a limit of that kind now. */
export function boughtInPeriod({ bought = 0, refreshTime = 0 }: ShopItemRecord, limitType: number): number {
  return (periods[limitType]?.(refreshTime) ?? true) ? bought : 0;
}

/** What a buyer must have reached, by its kind; undefined as long as the server hasn't said how far he is. */
const requirements: Record<number, (...params: number[]) => boolean | undefined> = {
  101: (formId, star) => {
    const form = GameData.warriorData.formMap[formId];
    return !!form?.actived && form.star >= star;
  },
  201: (tier) => reaches(GameData.yamaTierData.yamaTier, tier),
  401: (level) => reaches(GameData.profile.clanId > 0 ? GameData.clanData.clan?.level : 0, level),
  1401: (mazeId) => GameData.mazeData.mazeMap[mazeId]?.passed,
  1501: (level) => reaches(GameData.careerData.getCareerByType(1)?.level, level),
  1601: (level) => reaches(GameData.careerData.getCareerByType(2)?.level, level),
  1801: (level) => reaches(GameData.careerData.getCareerByType(3)?.level, level),
};

/** A good of a shop. */
export class ShopItem extends Updater {
  bought = 0;
  refreshTime = 0;
  /** It lies on the shelf. Some shops change what they offer. */
  offered = true;
  /** The player has just reached what a buyer must have reached, and hasn't come to look yet. */
  fresh = false;
  /** It was fresh when the player came to its shelf, and he still looks at it. */
  marked = false;

  readonly #templateId: number;
  #reached: boolean | undefined;

  constructor(templateId = 0) {
    super();
    this.#templateId = templateId;
  }

  get templateId(): number {
    return this.#templateId;
  }

  getTemplate(): ShopItemTemplate {
    return GameConfig.getShopItemTemplate(this.#templateId)!;
  }

  /** How many the player has bought in the present day, week or month. */
  get realBought(): number {
    return boughtInPeriod(this, this.getTemplate().limitType);
  }

  set realBought(count: number) {
    this.bought = count;
    this.refreshTime = DateUtil.now();
  }

  /** More of it may be bought in this period. */
  checkLimitBuy(): boolean {
    const { limitBuy } = this.getTemplate();
    return limitBuy <= 0 || this.realBought < limitBuy;
  }

  /** The player has reached what a buyer must have reached. */
  checkShopTypeLimit(): boolean {
    return this.isReached() === true;
  }

  /** What he has yet to reach for it; empty as long as nobody knows. */
  getLockDesc(): string {
    return this.isReached() === false ? buyerText(this.getTemplate()).replace(GameResource.NEWLINE, '') : '';
  }

  isFree(): boolean {
    const { consumeItem, payId } = this.getTemplate();
    return !consumeItem && !payId;
  }

  /** It is among the discounts that the player sees today. */
  dailyDiscountIsAvailable(): boolean {
    const { vip, level, openDay } = GameData.profile.activityData.today;
    return this.getTemplate().isShownTo(vip, level, openDay);
  }

  /** The player could have one now. */
  canBuy(): boolean {
    const { consumeItem } = this.getTemplate();
    if (!this.offered || !this.checkLimitBuy() || !this.checkShopTypeLimit()) return false;
    return !consumeItem || GameUtil.checkItemConsume(consumeItem);
  }

  /** Notices when the player comes to reach the requirements. What he had reached at first sight is no news. */
  checkFresh(): void {
    const reached = this.isReached();
    if (reached === undefined) return;
    this.fresh = reached && (this.fresh || this.#reached === false);
    this.#reached = reached;
  }

  override dropData(): void {
    this.bought = this.refreshTime = 0;
    this.offered = true;
    this.fresh = this.marked = false;
    this.#reached = undefined;
  }

  private isReached(): boolean | undefined {
    // The server knows further kinds, and refuses by them.
    const checked = this.getTemplate().limitReq.filter(({ type }) => type in requirements);
    const met = checked.map(({ type, params }) => requirements[type](...params.map(Number)));
    if (met.includes(false)) return false;
    return met.includes(undefined) ? undefined : true;
  }
}

function reaches(value: unknown, needed: number): boolean | undefined {
  return typeof value === 'number' ? value >= needed : undefined;
}
