import type { Player } from '../../../game/Player';
import type { Goods } from '../../../game/sheet';
import { sendRest } from '../../mail/letters';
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
}

interface Climbed {
  /** The ids of the rungs that were claimed, on each track. */
  taken: number[];
  paidTaken: number[];
  isPaid: boolean;
}

/** Awards for reaching a need, each claimed once: milestones, login days, passes. */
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
  }

  records(player: Player, reached = this.rules.measure(player)) {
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
  due(player: Player, reached?: number): { id: number; awards: Goods[] }[] {
    const { isPaid } = this.of(player);
    return this.records(player, reached).flatMap(
      ({ templateId: id, available, received, paidReceived, awards, paidAwards }) => {
        const isPaidDue = isPaid && !paidReceived && !!paidAwards?.length;
        if (!available || (received && !isPaidDue)) return [];
        return { id, awards: [...(received ? [] : awards), ...(isPaidDue ? paidAwards : [])] };
      },
    );
  }

  /** Gives what waits on a rung, on both tracks, without floating tips: the answer names it for the popup. */
  claim(player: Player, id: number): Goods[] {
    this.season.need(player);
    if (!this.rungsOf(player).some((rung) => rung.id === id)) player.refuse('獎勵不存在');
    const { taken, paidTaken, isPaid } = this.of(player);
    const due = this.due(player).find((rung) => rung.id === id);
    if (!due) return player.refuse(taken.includes(id) ? '獎勵已領取' : '獎勵尚未達成');
    if (!taken.includes(id)) taken.push(id);
    if (isPaid) paidTaken.push(id);
    player.bag.give(due.awards, true);
    return due.awards;
  }

  claimAll(player: Player): { ids: number[]; awards: Goods[] } {
    this.season.need(player);
    const ids = this.due(player).map(({ id }) => id);
    if (!ids.length) player.refuse('沒有可領取的獎勵');
    return { ids, awards: ids.flatMap((id) => this.claim(player, id)) };
  }

  /** For the end of a run: what waits for him comes by letter. `reached`: where that can't be measured any more. */
  sendDue(player: Player, event: string, reached?: number): void {
    const awards = this.due(player, reached).flatMap((rung) => rung.awards);
    sendRest(player, event, awards);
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

  private rungsOf(player: Player) {
    const { rungs } = this.rules;
    return typeof rungs === 'function' ? rungs(player) : rungs;
  }
}
