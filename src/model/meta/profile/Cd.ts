import { GameConfig } from '@/conf/GameConfig';
import { CdTemplate } from '@/conf/profile/CdTemplate';
import { PrivilegeCardTemplate } from '@/conf/shop/PrivilegeCardTemplate';
import type { VipTemplate } from '@/conf/shop/VipTemplate';
import { GameData } from '@/model/meta/GameData';
import { Card } from '@/model/meta/shop/Card';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';

export interface CdRecord {
  templateId: number;
  value?: number;
  startTime: number;
  buyCount: number;
  buyTime: number;
}

/** How often the player may still do something in this day or week, how soon that changes, and what more costs. */
export class Cd extends Updater {
  templateId = 0;
  /** What the server stored at `startTime`. The uses that are left now are `getValue()`. */
  value = 0;
  startTime = 0;
  buyCount = 0;
  buyTime = 0;
  /** By how many percent its uses come back sooner. */
  sooner = 0;

  /** The uses left and bought, as they were told last. */
  #told = '';

  constructor(templateId = 0) {
    super();
    this.templateId = templateId;
  }

  getTemplate(): CdTemplate | null {
    return GameConfig.getCdTemplate(this.templateId);
  }

  getMax(): number {
    return (this.getTemplate()?.max ?? 0) + this.privilege(PrivilegeCardTemplate.KIND_FREE);
  }

  /** ms between two uses that come back; 0: all come back at once, with the day or the week. */
  private get interval(): number {
    return Math.floor(((this.getTemplate()?.interval ?? 0) * (100 - this.sooner)) / 100);
  }

  /** Uses left now. What came as a gift above the maximum stays. */
  getValue(): number {
    const max = this.getMax();
    const { interval } = this;
    if (interval <= 0) return this.isThisCycle(this.startTime) ? this.value : max;
    if (this.value >= max) return this.value;
    return Math.min(max, this.value + this.intervalsSinceStart(interval));
  }

  /** When the next use comes back; 0 while there is nothing to wait for. */
  getNextUpdateTime(): number {
    if (this.getValue() >= this.getMax()) return 0;
    const now = DateUtil.now();
    const { interval } = this;
    if (interval > 0) return this.startTime + (this.intervalsSinceStart(interval) + 1) * interval;
    return this.isWeekly() ? DateUtil.getWeekZeroOffset(now, 1) : DateUtil.getDailyZero(now) + DAY;
  }

  /** Bought in this cycle. */
  getBuyCount(): number {
    return this.isThisCycle(this.buyTime) ? this.buyCount : 0;
  }

  getVipBuyCount(): number {
    return this.buysOfVipLevel() + this.privilege(PrivilegeCardTemplate.KIND_BUY);
  }

  /** The next VIP level with more buys than the player's own. */
  getVipLimitTemplate(): VipTemplate | null {
    const { vip } = GameData.profile;
    const now = this.buysOfVipLevel();
    return GameConfig.getSheetList('vip', 'id').find((t) => t.id > vip && t.getVipBuyCount(this) > now) ?? null;
  }

  /** How many buys that level has more. Level against level: what the card adds stays the same. */
  getVipLimitGain(): number {
    return (this.getVipLimitTemplate()?.getVipBuyCount(this) ?? 0) - this.buysOfVipLevel();
  }

  /** Jade for so many further uses. */
  getPriceByBuyCount(count: number): number {
    const prices = this.getTemplate()?.prices ?? [];
    const bought = this.getBuyCount();
    let price = 0;
    for (let i = bought; i < bought + count; i++) price += prices[i] ?? prices.at(-1) ?? 0;
    return price;
  }

  /** Says so when uses have come back by themselves since the last call, or a new day has forgotten what was bought. */
  checkRefill(): void {
    const uses = `${this.getValue()} ${this.getBuyCount()}`;
    if (this.#told === uses) return;
    const isFirst = !this.#told;
    this.#told = uses;
    if (!isFirst) this.update();
  }

  setCd(record: Partial<CdRecord>): void {
    this.copyFields(record);
  }

  override dropData(): void {
    const id = this.templateId;
    super.dropData();
    this.templateId = id;
  }

  private isWeekly(): boolean {
    return this.getTemplate()?.cycle === CdTemplate.CYCLE_WEEK;
  }

  private buysOfVipLevel(): number {
    return GameData.profile.getVipTemplate()?.getVipBuyCount(this) ?? 0;
  }

  /** What the privilege card adds while it is valid. */
  private privilege(kind: number): number {
    if (!GameData.cardData.isActivate(Card.PRIVILEGE)) return 0;
    return PrivilegeCardTemplate.getPrivilegeCardTemplate(this.templateId, kind)?.value ?? 0;
  }

  /** The server's clock may run ahead of ours: what is yet to come is no day of the past. */
  private isThisCycle(time: number): boolean {
    if (time > DateUtil.now()) return true;
    return this.isWeekly() ? DateUtil.checkSameWeek(time, DateUtil.now()) : DateUtil.isToday(time);
  }

  private intervalsSinceStart(interval: number): number {
    return Math.max(0, Math.floor((DateUtil.now() - this.startTime) / interval));
  }
}
