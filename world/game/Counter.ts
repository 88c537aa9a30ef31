import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { needRow, row, rowsOf } from '../sheets';
import { area } from './area';
import type { Player } from './Player';
import { Refusal } from './Refusal';
import type { RowOf } from './sheet';

/** A counter as the client gets it. */
export interface CounterRecord {
  templateId: number;
  value: number;
  startTime: number;
  buyCount: number;
  buyTime: number;
}

const WEEK = 2;
const CHANGED = 1530;

/** Their only use begins the quests of a day or of a week anew: it is no try of the player's. */
const RENEWALS: number[] = [CounterId.DAILY_QUESTS, CounterId.WEEKLY_QUESTS];

declare module './remote' {
  interface Remote {
    /** Uses that a player has beyond the sheets' own: free ones, and ones that he may buy. */
    moreUses?(player: Player, counter: number): { free: number; toBuy: number };
    /** By how many percent the free uses come back sooner. */
    soonerUses?(player: Player, counter: number): number;
  }
}

const countersOf = area('counters', () => ({}) as Record<number, CounterRecord>);

/** Uses of something that come back with time: fights in the arena, stamina, free draws. */
export class Counter {
  private readonly row: Required<Pick<RowOf<'cd'>, 'max' | 'interval' | 'cycle' | 'prices'>>;

  constructor(
    private readonly player: Player,
    private readonly templateId: number,
  ) {
    this.row = { max: 0, interval: 0, cycle: 1, prices: [], ...needRow('cd', templateId) };
    this.row.max += this.more('free');
    const sooner = player.world.remotes.all('soonerUses').reduce((sum, one) => sum + one(player, templateId), 0);
    this.row.interval = Math.floor((this.row.interval * (100 - sooner)) / 100);
  }

  static records = (player: Player) => Object.values(countersOf(player));

  /** All that count what the player may still do. */
  static tries = (player: Player) =>
    rowsOf('cd').flatMap(({ id }) => (RENEWALS.includes(id!) ? [] : player.counter(id!)));

  /** Uses left now. */
  get left(): number {
    const { value, startTime } = this.record;
    const { max, interval } = this.row;
    if (!interval) return this.isThisCycle(startTime) ? value : max;
    return Math.max(value, Math.min(max, value + Math.floor((this.now - startTime) / interval)));
  }

  /** Uses bought in this cycle. */
  get bought(): number {
    const { buyCount, buyTime } = this.record;
    return this.isThisCycle(buyTime) ? buyCount : 0;
  }

  spend(num = 1) {
    if (this.left < num) throw new Refusal('次數不足');
    this.add(-num);
  }

  add(num: number) {
    const { left, record } = this;
    const { max, interval } = this.row;
    // The use that is just coming back keeps the time that it has waited.
    const waited = interval && left < max ? (this.now - record.startTime) % interval : 0;
    this.change({ value: left + num, startTime: this.now - waited });
  }

  /** Sells more uses for jade, as often as the VIP level allows. Stamina comes in larger portions. */
  buy(num: number, portion = 1) {
    const { bag, profile } = this.player;
    const { bought } = this;
    const limit = (row('vip', profile.vip)?.buyCounts?.[this.templateId] ?? 0) + this.more('toBuy');
    if (bought + num > limit) throw new Refusal('購買次數已達上限');
    const { prices } = this.row;
    let price = 0;
    for (let i = bought; i < bought + num; i++) price += prices[i] ?? prices.at(-1) ?? 0;
    bag.take([{ id: JADE, num: price }]);
    this.change({ buyCount: bought + num, buyTime: this.now });
    this.add(num * portion);
  }

  /** Counts a purchase whose price its feature has taken. */
  countBuy() {
    this.change({ buyCount: this.bought + 1, buyTime: this.now });
  }

  /** All uses are back, as on a new day. */
  reset() {
    this.change({ value: this.row.max, startTime: this.now, buyCount: 0 });
  }

  private more(kind: 'free' | 'toBuy'): number {
    const { player, templateId } = this;
    return player.world.remotes.all('moreUses').reduce((sum, more) => sum + more(player, templateId)[kind], 0);
  }

  private get now() {
    return this.player.world.clock.now();
  }

  private get record(): CounterRecord {
    const { templateId } = this;
    const counters = countersOf(this.player);
    return (counters[templateId] ??= { templateId, value: this.row.max, startTime: this.now, buyCount: 0, buyTime: 0 });
  }

  private isThisCycle(time: number): boolean {
    const { clock } = this.player.world;
    return this.row.cycle === WEEK ? clock.weekStart(time) === clock.weekStart() : clock.isToday(time);
  }

  /** Tells the client how it stands. */
  push() {
    this.player.push(CHANGED, { ...this.record });
  }

  private change(values: Partial<CounterRecord>) {
    Object.assign(this.record, values);
    this.push();
  }
}
