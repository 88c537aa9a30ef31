import type { Player } from '../../../game/Player';
import type { Goods } from '../../../game/sheet';
import type { PaidGood } from '../../shop/payments';
import type { Season } from './Timed';

export interface Rung {
  id: number;
  need: number;
  awards: Goods[];
  /** For who has bought the paid track. */
  paidAwards?: Goods[];
}

export interface LadderRules {
  /** A function where they depend on the player, the stage or the group. */
  rungs: readonly Rung[] | ((player: Player) => readonly Rung[]);
  /** How far he has come. */
  measure(player: Player): number;
  /** What isn't taken in time lapses, and this rule of its page tells the players so. Without it, that comes by letter. */
  lapses?: number;
}

interface Climbed {
  /** The ids of the rungs that were claimed, on each track. */
  taken: number[];
  paidTaken: number[];
  isPaid: boolean;
}

type Due = Pick<Rung, 'id' | 'awards'>;

/** Awards for reaching a need, each claimed once: milestones, login days, passes. What is left at the end comes by letter. */
export class Ladder {
  /** What the player has of it. */
  readonly of: (player: Player) => Climbed;

  /** `name`: under which it is saved. */
  constructor(
    private readonly season: Season,
    name: string,
    private readonly rules: LadderRules,
  ) {
    this.of = season.area(name, (): Climbed => ({ taken: [], paidTaken: [], isPaid: false }));
    season.on(rules.lapses ? { lapses: rules.lapses } : { rest: (player) => this.takeDue(player) });
  }

  records(player: Player) {
    const reached = this.rules.measure(player);
    const { taken, paidTaken } = this.of(player);
    return this.rungsOf(player).map(({ id, ...rung }) => ({
      templateId: id,
      ...rung,
      available: reached >= rung.need,
      received: taken.includes(id),
      paidReceived: paidTaken.includes(id),
    }));
  }

  /** The rungs on which something waits for him, each with that as its `awards`. */
  due(player: Player): Due[] {
    const { isPaid } = this.of(player);
    return this.records(player).flatMap(({ templateId: id, available, received, paidReceived, awards, paidAwards }) => {
      const isPaidDue = isPaid && !paidReceived && !!paidAwards?.length;
      if (!available || (received && !isPaidDue)) return [];
      return { id, awards: [...(received ? [] : awards), ...(isPaidDue ? paidAwards : [])] };
    });
  }

  /** Gives what waits on a rung, on both tracks, without floating tips: the answer names it for the popup. */
  claim(player: Player, id: number): Goods[] {
    this.season.need(player);
    if (!this.rungsOf(player).some((rung) => rung.id === id)) player.refuse('獎勵不存在');
    const due = this.due(player).find((rung) => rung.id === id);
    if (!due) return player.refuse(this.of(player).taken.includes(id) ? '獎勵已領取' : '獎勵尚未達成');
    const awards = this.take(player, due);
    player.bag.give(awards, true);
    return awards;
  }

  claimAll(player: Player): { ids: number[]; awards: Goods[] } {
    this.season.need(player);
    const ids = this.due(player).map(({ id }) => id);
    if (!ids.length) player.refuse('沒有可領取的獎勵');
    return { ids, awards: ids.flatMap((id) => this.claim(player, id)) };
  }

  /** All that waits for him. It counts as taken, and is still to be handed out. */
  takeDue(player: Player): Goods[] {
    return this.due(player).flatMap((rung) => this.take(player, rung));
  }

  /** The good that opens the paid track, for `paidGoods`. `tell` pushes what has changed. */
  paidTrack(tell: (player: Player) => void): PaidGood {
    return {
      isRight: true,
      isOnOffer: (player) => this.season.isOn(player.world) && !this.of(player).isPaid,
      sold: (player) => {
        this.of(player).isPaid = true;
        tell(player);
      },
    };
  }

  private take(player: Player, { id, awards }: Due): Goods[] {
    const climbed = this.of(player);
    if (!climbed.taken.includes(id)) climbed.taken = [...climbed.taken, id];
    if (climbed.isPaid) climbed.paidTaken = [...climbed.paidTaken, id];
    return awards;
  }

  private rungsOf(player: Player) {
    const { rungs } = this.rules;
    return typeof rungs === 'function' ? rungs(player) : rungs;
  }
}
