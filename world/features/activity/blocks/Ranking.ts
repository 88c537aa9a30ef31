import { random } from '../../../art/draw';
import { personOf, personOfPlayer, residents } from '../../../game/neighbours';
import type { Player } from '../../../game/Player';
import type { Goods } from '../../../game/sheet';
import type { World } from '../../../game/World';
import { sendLetter } from '../../mail/letters';
import type { Timed } from './Timed';

/** Each resident has about this share of the score of the one before him. */
const FALL = 0.93;

export interface RankingRules {
  /** Names it in the letter. */
  title: string;
  /** About what the best of the residents has. */
  top: number;
  /** How many residents take part; all sixty without it. */
  rivals?: number;
  /** From the best places down: each band ends with the place `upTo`. */
  awards: readonly { upTo: number; awards: Goods[] }[];
  /** A player has got his letter. */
  paid?(player: Player, rank: number): void;
}

/** Players' scores among those of the residents. At the stop their places are paid by letter. */
export class Ranking {
  private readonly board: (world: World) => { round: number; scores: Record<number, number>; isPaid: boolean };

  /** `name`: under which it is saved. */
  constructor(
    private readonly activity: Timed,
    private readonly name: string,
    readonly rules: RankingRules,
  ) {
    this.board = activity.shared(name, () => ({ round: 0, scores: {}, isPaid: false }));
    activity.on({ stop: (world) => this.pay(world) });
  }

  score({ world, profile }: Player): number {
    return this.board(world).scores[profile.id] ?? 0;
  }

  /** For a rank of best scores: `set(player, Math.max(score, ranking.score(player)))`. */
  set({ world, profile }: Player, score: number): void {
    this.board(world).scores[profile.id] = Math.max(0, score);
  }

  add(player: Player, points: number): void {
    this.set(player, this.score(player) + points);
  }

  /** The best first. A server's activity ranks its own players, the other kinds all. Who has no score isn't listed. */
  list({ world, server }: Pick<Player, 'world' | 'server'>) {
    const { top, rivals } = this.rules;
    const luck = random(`${this.name} ${this.activity.run(world).serial} ${this.board(world).round}`);
    const seeded = residents.slice(0, rivals).map(({ profileId }, i) => ({
      ...personOf(world, profileId)!,
      score: Math.ceil(top * FALL ** i * (0.9 + 0.2 * luck())),
    }));
    const played = world.everybody
      .filter((role) => this.score(role) > 0 && (this.activity.kind !== 'activity' || role.server === server))
      .map((role) => ({ ...personOfPlayer(role), score: this.score(role) }));
    return [...seeded, ...played].sort((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
  }

  /** 0 without a score. */
  rank(player: Player): number {
    return this.list(player).find(({ profileId }) => profileId === player.profile.id)?.rank ?? 0;
  }

  /** Pays and begins anew within a run: at the end of a stage or of a day. */
  settle(world: World): void {
    this.pay(world);
    const board = this.board(world);
    Object.assign(board, { round: board.round + 1, scores: {} });
  }

  /** Pays before the stop. The places stay to be read. */
  close(world: World): void {
    this.pay(world);
    this.board(world).isPaid = true;
  }

  private pay(world: World) {
    if (this.board(world).isPaid) return;
    const { title, awards, paid } = this.rules;
    for (const player of world.everybody) {
      const rank = this.rank(player);
      const band = rank > 0 && awards.find(({ upTo }) => rank <= upTo);
      if (!band) continue;
      const content = `你在${title}中名列第${rank}名。\n這是你應得的獎勵，請查收附件。`;
      sendLetter(player, { title: `${title}排名獎勵`, content, attachment: band.awards });
      paid?.(player, rank);
    }
  }
}
