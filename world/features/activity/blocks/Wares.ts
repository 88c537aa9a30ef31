import type { Player } from '../../../game/Player';
import type { Found, Goods } from '../../../game/sheet';
import type { PaidGood } from '../../shop/payments';
import { awardsOf, checkLimit, countPurchase, forgetPurchases, sendShop } from '../../shop/purchases';
import type { Season } from './Timed';

/** No purchase takes more. */
const MOST = 999;
/** The kind of a shop's limit that never ends by itself. */
const EVER = 1;

/** Without `costs` and `shopItem` it is free. */
export interface Ware {
  id: number;
  awards?: Goods[];
  costs?: Goods[];
  /** It costs money: the good of shop 1 that is paid. That good's own awards come as well. */
  shopItem?: number;
  /** Without it, or below 1, any number may be bought. */
  limit?: number;
  /** In which the limit holds. Without it, the run. */
  per?: 'day' | 'week' | 'month' | 'run';
}

export interface WareRules<W extends Ware> {
  wares: readonly W[];
  /** Where not all are for everybody at all times. */
  isOffered?(player: Player, ware: W): boolean;
  /** Pushes the answer, however it was paid. */
  sold(player: Player, sale: { templateId: number; bought: number; awards: Goods[] }): void;
}

const times = (goods: readonly Goods[] = [], count: number) => goods.map(({ id, num }) => ({ id, num: num * count }));

/** Packs and exchanges, with their limits. Awards come without floating tips. */
export class Wares<W extends Ware = Ware> {
  /** Those that cost money, for the remote object's `paidGoods`. */
  readonly paidGoods: Record<number, PaidGood> = {};
  /** What the player has bought, and when last. */
  readonly of: (player: Player) => Record<number, { num: number; time: number }>;

  /** `name`: under which it is saved. */
  constructor(
    private readonly season: Season,
    name: string,
    private readonly rules: WareRules<W>,
  ) {
    this.of = season.area(name, () => ({}));
    for (const ware of rules.wares) {
      if (!ware.shopItem) continue;
      this.paidGoods[ware.shopItem] = {
        isOnOffer: (player) =>
          season.isOn(player.world) && this.isOffered(player, ware) && this.allows(player, ware, 1),
        // The money is gone by now, so nothing is refused any more.
        sold: (player, num) => this.handOut(player, ware, num),
      };
    }
  }

  /** All that are offered to him, with how many he has bought within their limit's time. */
  records(player: Player) {
    const offered = this.rules.wares.filter((ware) => this.isOffered(player, ware));
    return offered.map((ware) => ({ templateId: ware.id, bought: this.bought(player, ware) }));
  }

  buy(player: Player, id: number, num = 1): void {
    this.season.need(player);
    const ware = this.rules.wares.find((one) => one.id === id);
    if (!ware || ware.shopItem || !this.isOffered(player, ware)) player.refuse('商品不存在');
    if (num < 1 || num > MOST) player.refuse('超出單次購買上限');
    if (!this.allows(player, ware, num)) player.refuse('購買次數不足');
    player.bag.take(times(ware.costs, num));
    this.handOut(player, ware, num);
  }

  private handOut(player: Player, ware: W, num: number) {
    const [bought, awards] = [this.bought(player, ware) + num, times(ware.awards, num)];
    this.of(player)[ware.id] = { num: bought, time: player.world.clock.now() };
    player.bag.give(awards, true);
    this.rules.sold(player, { templateId: ware.id, bought, awards });
  }

  private bought(player: Player, { id, per = 'run' }: W): number {
    const { clock } = player.world;
    const since = { day: clock.dayStart(), week: clock.weekStart(), month: clock.monthStart(), run: 0 }[per];
    const last = this.of(player)[id];
    return last && last.time >= since ? last.num : 0;
  }

  private allows(player: Player, ware: W, num: number): boolean {
    const { limit = 0 } = ware;
    return limit < 1 || this.bought(player, ware) + num <= limit;
  }

  private isOffered(player: Player, ware: W): boolean {
    return this.rules.isOffered?.(player, ware) ?? true;
  }
}

/** Wares that the client knows as goods of a shop: the shop counts and reports them. A limit for ever holds for the run. */
export class ShopWares {
  /** Those that cost money, for the remote object's `paidGoods`. */
  readonly paidGoods: Record<number, PaidGood> = {};

  constructor(
    private readonly season: Season,
    private readonly goods: readonly Found<'shopItem'>[],
    /** Runs after each purchase, however it was paid. */
    private readonly sold: (player: Player, sale: { templateId: number; awards: Goods[] }) => void = () => {},
  ) {
    const ofOneRun = goods.filter(({ limitType = EVER }) => limitType <= EVER);
    season.on({ join: (player) => forgetPurchases(player, ofOneRun) });
    for (const good of goods.filter(({ payId }) => payId)) {
      this.paidGoods[good.id] = {
        isOnOffer: ({ world }) => season.isOn(world),
        sold: (player, num) => sold(player, { templateId: good.id, awards: awardsOf(good, num) }),
      };
    }
  }

  /** One that is free or costs goods. */
  buy(player: Player, id: number): void {
    this.season.need(player);
    const good = this.goods.find((one) => one.id === id && !one.payId) ?? player.refuse('商品不存在');
    const awards = awardsOf(good, 1);
    checkLimit(player, good, 1);
    if (good.consumeItem) player.bag.take([good.consumeItem]);
    player.bag.give(awards, true);
    countPurchase(player, good, 1);
    sendShop(player, good.type!, good.subType);
    this.sold(player, { templateId: id, awards });
  }
}
