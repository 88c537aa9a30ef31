import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { FinalsMatch } from '@/model/meta/tournament/FinalsNode';
import type { FinalsTreeRecord } from '@/model/meta/tournament/FinalsTree';
import { MINUTE } from '@/utils/spans';
import { between, random } from '../../art/draw';
import type { World } from '../../game/World';
import type { Timed } from '../activity/blocks';
import { timesOf } from '../activity/calendar';
import { type Run, stageBegins } from '../activity/schedule';
import { simulateFight } from '../fight/battle/simulateFight';

export const FINALISTS = 32;
const ROUNDS = 5;
export const ROUND_TIME = 20 * MINUTE;
/** From the beginning of a round to its first game, and from each game to the next. */
const [FIRST_GAME, NEXT_GAME] = [250_000, 220_000];
/** After a game's phases have begun, the first side is done, then the second; the first game leaves more time. */
const PHASES = [
  [120_000, 240_000],
  [120_000, 210_000],
];
/** Before the last game that a match can have, both sides arrange their line-ups at once. */
const [BOTH_ARRANGE, LOCKED] = [3, 4];
/** The wins that decide a match, by its round. */
const WINS = [2, 2, 2, 2, 3];
const MOST_GAMES = 2 * Math.max(...WINS) - 1;
/** On a good day an entrant is so much stronger than on a bad one. */
const FORM = [0.6, 1.65];
const [FINAL, SEMI_FINAL] = [1, 2];
const [LEFT, RIGHT] = [0, 1];

interface Game {
  winner: number;
  /** By how many percent a side was stronger for its inspires. */
  boosts?: Record<number, number>;
  /** Those who could be others later: the heroes of the roles that somebody plays. */
  lineups?: Record<number, FightWarriorRecord[]>;
}

/** What has happened since the last look. */
export interface News {
  matches: FinalsMatch[];
  /** Another round has begun, or the last one has ended. */
  isNewRound: boolean;
  champion: number;
}

export interface BracketRules {
  /** The stage before the first round. The finalists are fixed when it begins. */
  guessStage: number;
  fightType: number;
  /** The best 32 by their ids, the first one first. */
  finalists(world: World): number[];
  /** How an entrant stands now. `isKept`: he may change, so a game keeps it. */
  lineupOf(world: World, id: number): { heroes: FightWarriorRecord[]; isKept: boolean };
  /** By how many percent somebody is stronger in that round. */
  boostOf(world: World, id: number, round: number): number;
  /** Some time has passed, and with it perhaps a phase before a game. */
  looked(world: World): void;
  /** Runs within the step that has found out. */
  told(world: World, news: News): void;
}

const phasesOf = (game: number) => PHASES[Math.min(1, game)];
/** Since its match has begun. The next one's phases begin when a game is fought. */
const gameStart = (game: number) => (game ? FIRST_GAME + (game - 1) * NEXT_GAME : 0);

/** The round in which the match of a node is fought, from 1. */
export const roundOf = (node: number) => ROUNDS - Math.floor(Math.log2(node));

/**
 * A knock-out of 32, over anybody with an id and a line-up. Node 1 is the final, the children of n are 2n and 2n + 1, and those
 * from 32 on are the places of the finalists. Games are decided when somebody first asks after their time.
 */
export class Bracket {
  private readonly state: (world: World) => { finalists: number[]; games: Record<number, Game[]>; round: number };
  private readonly alarms = new WeakMap<World, () => void>();

  constructor(
    private readonly season: Timed,
    /** Under which it is saved. */
    name: string,
    private readonly rules: BracketRules,
  ) {
    this.state = season.shared(name, () => ({ finalists: [], games: {}, round: 0 }));
    season.on({
      start: (world) => this.look(world),
      stage: (world) => this.look(world),
      moved: (world) => this.look(world),
      stop: (world, ended) => this.catchUp(world, ended),
    });
  }

  /** Decides what the clock has passed, and waits for what comes next. The world's start calls it, too. */
  look(world: World): void {
    this.catchUp(world, this.season.run(world));
    this.alarms.get(world)?.();
    const passed = this.passed(world, this.season.run(world));
    const moments = Array.from({ length: ROUNDS }, (_, round) => [
      round * ROUND_TIME,
      ...Array.from({ length: MOST_GAMES }, (_, game) => {
        const start = round * ROUND_TIME + gameStart(game);
        return [...phasesOf(game).map((phase) => start + phase), round * ROUND_TIME + gameStart(game + 1)];
      }).flat(),
    ]).flat();
    const next = Math.min(...moments.filter((moment) => moment > passed)) - passed;
    if (this.season.isOn(world) && Number.isFinite(next)) {
      this.alarms.set(
        world,
        world.after(next, () => world.afterLeap(() => world.step(() => this.look(world)))),
      );
    }
    this.rules.looked(world);
  }

  /** In the order of their places in the preliminaries; none before the stage of the guesses. */
  finalists(world: World): number[] {
    return [...this.state(world).finalists].sort((a, b) => this.seedOf(world, a) - this.seedOf(world, b));
  }

  treeFor(world: World, id: number): FinalsTreeRecord {
    this.look(world);
    const { finalists, round } = this.state(world);
    const nodes = Array.from({ length: 2 * FINALISTS - 1 }, (_, i) => this.matchOf(world, i + 1));
    // Who has come out of a match that his next one has been decided against is out.
    const isOut = nodes.some(({ index, winnerId }) => {
      const sides = index < FINALISTS ? [this.holderOf(world, 2 * index), this.holderOf(world, 2 * index + 1)] : [];
      return winnerId > 0 && winnerId !== id && sides.includes(id);
    });
    const inFinals = finalists.includes(id) && !isOut;
    const start = world.clock.now() - this.passed(world, this.season.run(world));
    const nextTime = round < ROUNDS ? start + round * ROUND_TIME : 0;
    return { type: Math.max(1, round), round, inFinals, nextTime, nodes };
  }

  /** The champion, the other finalist, and who has lost to the champion before; none until the final is decided. */
  best(world: World): number[] {
    const champion = this.holderOf(world, FINAL);
    if (!champion) return [];
    const loserOf = (node: number) => {
      const sides = [this.holderOf(world, 2 * node), this.holderOf(world, 2 * node + 1)];
      return sides.find((id) => id !== this.holderOf(world, node))!;
    };
    const lastStep = [SEMI_FINAL, SEMI_FINAL + 1].find((node) => this.holderOf(world, node) === champion)!;
    return [champion, loserOf(FINAL), loserOf(lastStep)];
  }

  /** Who meets there; 0 while that is open. */
  sidesOf(world: World, node: number): [left: number, right: number] {
    return [this.holderOf(world, 2 * node), this.holderOf(world, 2 * node + 1)];
  }

  /** Who has won the games that were fought there. */
  winnersOf(world: World, node: number): number[] {
    return (this.state(world).games[node] ?? []).map(({ winner }) => winner);
  }

  /** The nodes where somebody has fought, the first match first. */
  wayOf(world: World, id: number): number[] {
    const nodes = Array.from({ length: FINALISTS - 1 }, (_, i) => FINALISTS - 1 - i);
    return nodes.filter((node) => this.winnersOf(world, node).length && this.sidesOf(world, node).includes(id));
  }

  /** Before its next game: the phase, and when the phases began. Null unless the match is being fought. */
  phaseOf(world: World, node: number): { game: number; status: number; startTime: number } | null {
    if (this.matchOf(world, node).status !== 1) return null;
    const game = this.winnersOf(world, node).length;
    const since = this.passed(world, this.season.run(world)) - (roundOf(node) - 1) * ROUND_TIME - gameStart(game);
    const phase = phasesOf(game).findIndex((end) => since < end);
    const isLast = game === 2 * WINS[roundOf(node) - 1] - 2;
    const status = phase < 0 ? LOCKED : isLast ? BOTH_ARRANGE : phase + 1;
    return { game, status, startTime: world.clock.now() - since };
  }

  /** Who attacks in a game: the sides do by turns. */
  attackerOf(world: World, node: number, game: number): number {
    return this.sidesOf(world, node)[game % 2];
  }

  /** A game as it was fought, or will be. A role that somebody plays is on the near side, else whoever attacks. */
  gameAt(world: World, node: number, game: number): FightInit {
    const { games } = this.state(world);
    const played = games[node]?.[game];
    const kept = played?.lineups ?? {};
    const form = random(`${this.seed(world, node)} form ${game}`);
    const sides = [2 * node, 2 * node + 1].map((child, side) => {
      const id = this.holderOf(world, child);
      const boost = played ? (played.boosts?.[id] ?? 0) : this.rules.boostOf(world, id, roundOf(node));
      const strength = between(form, FORM[0], FORM[1]) * (1 + boost / 100);
      const heroes = kept[id] ?? this.rules.lineupOf(world, id).heroes;
      const warriorList = heroes.map((hero, i) => ({
        ...hero,
        id: 1000 * (side + 1) + i,
        fc: Math.round(strength * (hero.fc ?? 0)),
      }));
      return { id: side + 1, playerId: id, fc: warriorList.reduce((sum, { fc }) => sum + fc, 0), warriorList };
    });
    const isPlayed = sides.map(({ playerId }) => this.rules.lineupOf(world, playerId).isKept);
    const isTurned = isPlayed[LEFT] === isPlayed[RIGHT] ? game % 2 > 0 : isPlayed[RIGHT];
    const [attacker, defender] = isTurned ? sides.toReversed() : sides;
    const { fightType: type } = this.rules;
    return { id: 0, type, maxRound: 20, firstFormationId: attacker.id, attacker, defender };
  }

  /** A game that was fought, with all that happened in it. */
  replay(world: World, node: number, game: number): FightInit | null {
    if (!this.winnersOf(world, node)[game]) return null;
    const data = this.gameAt(world, node, game);
    return { ...data, status: 2, actionList: this.fight(world, node, game, data) };
  }

  private fight(world: World, node: number, game: number, data: FightInit) {
    return simulateFight({ data, seed: this.seed(world, node) * 10 + game, byHand: false, choices: [] });
  }

  private catchUp(world: World, run: Run) {
    const state = this.state(world);
    const isTime = world.clock.now() - run.launchTime >= stageBegins(timesOf(this.season), this.rules.guessStage);
    if (!isTime || !run.launchTime) return;
    if (!state.finalists.length) state.finalists = seeded(this.rules.finalists(world));
    if (state.finalists.length < FINALISTS) return;

    const passed = this.passed(world, run);
    const changed: number[] = [];
    // The later a match, the smaller its node.
    for (let node = FINALISTS - 1; node > 0; node--) {
      const since = passed - (roundOf(node) - 1) * ROUND_TIME;
      const before = state.games[node]?.length ?? 0;
      while (!this.winnerOf(world, node) && since >= gameStart((state.games[node]?.length ?? 0) + 1)) {
        this.play(world, node);
      }
      if ((state.games[node]?.length ?? 0) > before) changed.push(node);
    }
    const champion = this.holderOf(world, FINAL);
    const round = champion ? ROUNDS + 1 : Math.min(ROUNDS, Math.max(0, Math.floor(passed / ROUND_TIME) + 1));
    const isNewRound = round !== state.round;
    state.round = round;
    if (!changed.length && !isNewRound) return;
    const matches = changed.map((node) => this.matchOf(world, node));
    this.rules.told(world, { matches, isNewRound, champion: changed.includes(FINAL) ? champion : 0 });
  }

  private play(world: World, node: number) {
    const { games } = this.state(world);
    const played = (games[node] ??= []);
    const data = this.gameAt(world, node, played.length);
    const { score } = this.fight(world, node, played.length, data).at(-1) as FightResultAction;
    const ids = [data.attacker!.playerId!, data.defender!.playerId!];
    const kept = ids.flatMap((id) => {
      const { heroes, isKept } = this.rules.lineupOf(world, id);
      return isKept ? [[id, heroes]] : [];
    });
    const boosts = ids.flatMap((id) => {
      const boost = this.rules.boostOf(world, id, roundOf(node));
      return boost ? [[id, boost]] : [];
    });
    played.push({
      winner: ids[score > 0 ? 0 : 1],
      ...(kept.length && { lineups: Object.fromEntries(kept) }),
      ...(boosts.length && { boosts: Object.fromEntries(boosts) }),
    });
  }

  private matchOf(world: World, index: number): FinalsMatch {
    if (index >= FINALISTS) return { index, status: 0, winnerId: this.holderOf(world, index) };
    const winnerId = this.winnerOf(world, index);
    const status = !winnerId && this.state(world).round >= roundOf(index) ? 1 : 0;
    const wins = [LEFT, RIGHT].map((side) => this.winsOf(world, index, this.holderOf(world, 2 * index + side)));
    return { index, status, winnerId, wins: wins as [number, number] };
  }

  /** Who has come so far; 0 while that is open. */
  private holderOf(world: World, node: number): number {
    return node < FINALISTS ? this.winnerOf(world, node) : (this.state(world).finalists[node - FINALISTS] ?? 0);
  }

  private winnerOf(world: World, node: number): number {
    const last = this.state(world).games[node]?.at(-1)?.winner ?? 0;
    return this.winsOf(world, node, last) >= WINS[roundOf(node) - 1] ? last : 0;
  }

  private winsOf(world: World, node: number, id: number): number {
    return id ? (this.state(world).games[node] ?? []).filter(({ winner }) => winner === id).length : 0;
  }

  private seedOf(world: World, id: number): number {
    return places[this.state(world).finalists.indexOf(id)];
  }

  private seed(world: World, node: number): number {
    return this.season.run(world).serial * 100 + node;
  }

  /** Since the first round has begun. */
  private passed(world: World, { launchTime }: Run): number {
    return world.clock.now() - launchTime - stageBegins(timesOf(this.season), this.rules.guessStage + 1);
  }
}

/** The place, from 0, of whoever stands at each leaf: the first and the second meet in the final at the earliest. */
const places = Array.from({ length: ROUNDS }).reduce<number[]>(
  (order) => order.flatMap((place) => [place, 2 * order.length - 1 - place]),
  [0],
);

const seeded = (ids: number[]) => (ids.length < FINALISTS ? [] : places.map((place) => ids[place]));
