import { ActivityId } from '@/conf/activity/ActivityId';
import type { Ctor } from '@/core/mvc';
import { refill } from '@/model/meta/refill';
import { type Fields, Updater } from '@/model/meta/Updater';
import { FestivalGift } from './FestivalGift';

export interface PackRules {
  activityId: number;
  /** What the server calls the requests for the packs, and for one of them. */
  requests: { list: string; buy: string };
}

/** The packs that an event of the festival sells. */
export class FestivalPacks<G extends FestivalGift = FestivalGift> extends Updater {
  list: G[] = [];
  map: Record<number, G> = {};

  /** Kept apart from the fields, which a new login empties. */
  readonly #rules: PackRules;
  readonly #Pack: Ctor<G>;

  constructor(rules: PackRules, Pack: Ctor<G>) {
    super();
    this.#rules = rules;
    this.#Pack = Pack;
  }

  get rules(): PackRules {
    return this.#rules;
  }

  /** One can be had for nothing. */
  get hasFree(): boolean {
    return this.list.some(FestivalGift.isWaiting);
  }

  setPacks(records: readonly ({ id: number } & Fields<G>)[]): void {
    this.list = refill<FestivalGift, 'id', { id: number } & Fields<FestivalGift>>(
      this.map,
      records,
      'id',
      () => new this.#Pack(),
    ) as G[];
    this.update();
  }
}

export const packRules = {
  gifts: { activityId: 6004, requests: { list: 'getGiftTemplate', buy: 'buyGift' } },
  weapons: {
    activityId: ActivityId.FESTIVAL_WEAPON_PACKS,
    requests: { list: 'getSpecialGiftTemplate', buy: 'buySpecialGift' },
  },
  eggs: { activityId: ActivityId.FESTIVAL_EGG, requests: { list: 'getGoldenEggGift', buy: 'buyGoldenEggGift' } },
  beast: { activityId: ActivityId.FESTIVAL_BEAST, requests: { list: 'getMonsterGift', buy: 'buyMonsterGift' } },
} satisfies Record<string, PackRules>;
