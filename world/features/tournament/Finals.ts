import { JADE } from '@/conf/goods';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { NodeRecords, OwnRecords } from '@/model/meta/tournament/FinalsRecords';
import type { FinalsRoundRecord, FinalsSideRecord } from '@/model/meta/tournament/FinalsRound';
import type { Finalist, WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import type {
  GuessAnswer,
  InspireRecord,
  SupportAnswer,
  WorshipAnswer,
} from '@/model/service/activity/tournament/TournamentService';
import { random } from '../../art/draw';
import { shared } from '../../game/area';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { row } from '../../sheets';
import type { Timed } from '../activity/blocks';
import { OWN_NUMBERS } from '../fight/fights';
import { sendLetter } from '../mail/letters';
import { plain } from '../social/chat';
import { Bracket, type BracketRules, FINALISTS, type News, roundOf } from './Bracket';
import { needRead, priceRead } from './priceRead';

/** Until those who are worshipped have been chosen by a bracket. */
const WORSHIPPED = [860, 540, 410];
const GIFT = [
  { id: 10100001, num: 20 },
  { id: 10100011, num: 5000 },
];
const CROWD = 900;
const ROUNDS = [1, 2, 3, 4, 5];
const MOST_INSPIRES = 3;
const [SURE_WIN, SURE_LOSS] = [10_000, -99];
const PLACES = ['32強', '16強', '8強', '4強', '亞軍', '冠軍'];
/** The number of a game: its kind of fight, its run, its node and its place there. It is never stored, but fought again. */
const [KIND, RUN, NODE] = [OWN_NUMBERS, 10_000, 10];

export interface FinalsRules extends Omit<BracketRules, 'told' | 'looked' | 'boostOf'> {
  /** As whom a player takes part: as himself, or as his team. */
  entrantOf(player: Player): number;
  /** By how many percent one inspire strengthens. */
  inspireStep: number;
  inspirePrices: 'battleInspire' | 'dragonInspire' | 'apexInspire';
  cheerSheet: 'supportType' | 'dragonSupportType' | 'apexSupportType';
  awardSheet: 'battleRankAward' | 'dragonRankAward' | 'apexRankAward';
  name: string;
  describe(world: World, id: number): Omit<Finalist, 'count'>;
  /** They end with their run, and later ones may have their numbers. So the best are worshipped as they were when they won. */
  endWithRun?: boolean;
  /** The spirits that go with him. */
  elvesOf?(world: World, id: number): FightWarriorRecord[];
  /** He has won the match of that round. */
  promoted?(world: World, id: number, round: number): void;
  /** A player comes back from a match to the hub. */
  returned?(player: Player): void;
  /** The best three of the time before the first run. */
  ancestors: number[];
  guessSheet: 'battleGuessChampion' | 'dragonGuessChampion' | 'apexGuessChampion';
  worshipCounter: number;
  /** What the clients hear, each tournament under its own codes. */
  send: {
    news(player: Player, news: News): void;
    guessList(player: Player, answer: GuessAnswer): void;
    guessed(player: Player, answer: GuessAnswer): void;
    worshipData(player: Player, best: WorshipPlayer[]): void;
    worshipped(player: Player, answer: WorshipAnswer): void;
    notice(player: Player, text: string): void;
    match(player: Player, records: NodeRecords): void;
    ownMatches(player: Player, records: OwnRecords): void;
    inspires(player: Player, list: InspireRecord[]): void;
    inspired(player: Player, inspire: InspireRecord): void;
    round(player: Player, round: FinalsRoundRecord): void;
    /** The side whose id it bears has changed it. */
    lineUp(player: Player, formation: FightFormationRecord): void;
    status(player: Player, status: number): void;
    /** The game that was fought, unless it was lost, and then the word that it shows now. */
    game(player: Player, fight: FightInit | null, round: number): void;
    cheered(player: Player, answer: SupportAnswer): void;
  };
}

/** The finals of a tournament: its bracket, the guesses of the champion, and the worship of the best three. */
export class Finals {
  readonly bracket: Bracket;
  private readonly guessOf: (player: Player) => { id: number; option: number };
  /** What the operator has arranged: by how many percent somebody is stronger, and what gets lost next. */
  private readonly arranged: (world: World) => {
    fates: Record<number, number>;
    losesGame: boolean;
    losesReplay: boolean;
  };
  /** By entrant and round. */
  private readonly inspires: (world: World) => { counts: Record<number, Record<number, number> | undefined> };
  /** The jade that a player has given for each round. */
  private readonly inspirePaid: (player: Player) => Record<number, number>;
  /** On which match he looks on, and what he has heard of it. */
  private readonly watchOf: (player: Player) => { node: number; game: number; status: number };
  /** For whom he cheers, by the nodes, and how. */
  private readonly cheersOf: (player: Player) => Record<number, { id: number; option: number } | undefined>;
  /** So many cheer for each side, by the nodes. */
  private readonly cheers: (world: World) => { sums: Record<number, Record<number, number> | undefined> };
  /** They outlast the run. */
  private readonly honours: (world: World) => {
    best: number[];
    counts: Record<number, number>;
    faces: Record<number, Omit<Finalist, 'count'>>;
  };

  /** `key`: under which it is saved. */
  constructor(
    private readonly season: Timed,
    key: string,
    private readonly rules: FinalsRules,
  ) {
    this.bracket = new Bracket(season, `${key}Bracket`, {
      ...rules,
      boostOf: (world, id, round) =>
        this.inspiresFor(world, id, round) * rules.inspireStep + (this.arranged(world).fates[id] ?? 0),
      told: (world, news) => this.tell(world, news),
      looked: (world) => this.tellWatchers(world),
    });
    this.arranged = season.shared(`${key}Arranged`, () => ({ fates: {}, losesGame: false, losesReplay: false }));
    this.inspires = season.shared(`${key}Inspires`, () => ({ counts: {} }));
    this.watchOf = season.area(`${key}Watch`, () => ({ node: 0, game: 0, status: 0 }));
    this.cheersOf = season.area(`${key}Cheers`, () => ({}));
    this.cheers = season.shared(`${key}CheerSums`, () => ({ sums: {} }));
    this.inspirePaid = season.area(`${key}InspirePaid`, () => ({}));
    this.guessOf = season.area(`${key}Guess`, () => ({ id: 0, option: 0 }));
    this.honours = shared(`${key}Honours`, () => ({
      best: rules.ancestors,
      counts: Object.fromEntries(rules.ancestors.map((id, i) => [id, WORSHIPPED[i]])),
      faces: {},
    }));
  }

  /** For the console, under the tournament's name. */
  get switches(): Record<string, (player: Player) => void> {
    const { name, entrantOf } = this.rules;
    const fate = (percent: number) => (player: Player) => {
      this.arranged(player.world).fates[entrantOf(player)] = percent;
    };
    return {
      [`${name}決賽必勝`]: fate(SURE_WIN),
      [`${name}決賽必敗`]: fate(SURE_LOSS),
      [`${name}下局沒有錄像`]: ({ world }) => void (this.arranged(world).losesGame = true),
      [`${name}下個戰報失效`]: ({ world }) => void (this.arranged(world).losesReplay = true),
    };
  }

  /** What the client calls. */
  readonly methods = {
    getGuessChampinList: (player: Player) => this.rules.send.guessList(player, this.guesses(player)),
    guessChampin: takes([int, int], (player, id, option) => this.guess(player, id, option)),
    getFinalsRecordList: takes([int], (player, node) => this.rules.send.match(player, this.matchAt(player, node))),
    getMyFinals: (player: Player) => this.rules.send.ownMatches(player, this.ownMatches(player)),
    getInspireList: (player: Player) => this.rules.send.inspires(player, this.inspiresOf(player)),
    /** `read`, for a team: the jade that the player has agreed to. Where a mate was quicker it costs more, and he is refused. */
    offlineInspire: takes([int, count, priceRead], (player, round, num, read) =>
      this.inspire(player, round, num, read),
    ),
    /** `read`: as for `offlineInspire`. */
    onlineInspire: takes([priceRead], (player, read) => this.inspireNow(player, read)),
    watchFinals: takes([int], (player, node) => this.watch(player, node)),
    /** Who has arranged his side asks for it, and all who look on see it. */
    getFinalsRoundData: (player: Player) => {
      const { node } = this.watchOf(player);
      if (!node) return;
      const round = this.roundAt(player, node, false);
      this.rules.send.round(player, round);
      const own = [round.left, round.right].find((side) => side?.id === this.rules.entrantOf(player));
      const others = player.world.online.filter((one) => one !== player && this.watchOf(one).node === node);
      if (own) for (const one of others) this.rules.send.lineUp(one, { ...own.formation, id: own.id });
    },
    leaveFinals: (player: Player) => {
      this.watchOf(player).node = 0;
      this.rules.returned?.(player);
    },
    support: takes([int, int], (player, id, option) => this.cheer(player, id, option)),
    getWorshipData: (player: Player) => this.rules.send.worshipData(player, this.worshipped(player.world)),
    worship: takes([int], (player, id) => this.worship(player, id)),
  };

  /** Everybody who may still become the champion, and whom the player has guessed. */
  guesses(player: Player): GuessAnswer {
    const { world } = player;
    const { id: championId } = this.guessOf(player);
    const crowd = random(`crowd${this.season.run(world).serial}`);
    const list = this.bracket.finalists(world).map((id, i) => ({
      ...this.rules.describe(world, id),
      count: Math.round((CROWD * (0.4 + crowd())) / (i + 2)) + Number(id === championId),
    }));
    return { championId, list };
  }

  /** For who asks after a stored game. */
  watchAgain(world: World, id: number, player?: Player): FightInit | null {
    const arranged = this.arranged(world);
    const isLost = arranged.losesReplay;
    arranged.losesReplay = false;
    return isLost ? null : this.replay(world, id, player);
  }

  /** The game of that number, unless its run is over. Its score is the attacker's; who has defended against him gets his own. */
  replay(world: World, id: number, player?: Player): FightInit | null {
    const { fightType } = this.rules;
    const [run, node, game] = [Math.floor((id % KIND) / RUN), Math.floor((id % RUN) / NODE), id % NODE];
    if (Math.floor(id / KIND) !== fightType || run !== this.runNumber(world)) return null;
    const fight = this.bracket.replay(world, node, game);
    if (!fight) return null;
    for (const side of [fight.attacker!, fight.defender!]) {
      const { name, bodyAssets } = this.rules.describe(world, side.playerId!);
      Object.assign(side, { name, bodyAssets });
    }
    const result = fight.actionList!.at(-1) as FightResultAction;
    if (player && fight.defender!.playerId === this.rules.entrantOf(player)) result.score = Number(result.score <= 0);
    return { ...fight, id };
  }

  /** Refuses while the other side arranges its line-up, and once both are fixed. */
  needArranging(player: Player) {
    const { world } = player;
    const own = this.rules.entrantOf(player);
    for (const node of Array.from({ length: FINALISTS - 1 }, (_, i) => i + 1)) {
      if (!own || !this.bracket.sidesOf(world, node).includes(own)) continue;
      const phase = this.bracket.phaseOf(world, node);
      const isAttacker = phase && this.bracket.attackerOf(world, node, phase.game) === own;
      if (phase && ![isAttacker ? 2 : 1, 3].includes(phase.status)) player.refuse('陣型鎖定');
    }
  }

  private watch(player: Player, node: number) {
    const phase = this.bracket.phaseOf(player.world, node) ?? player.refuse('比賽尚未開始');
    Object.assign(this.watchOf(player), { node, game: phase.game, status: phase.status });
    this.rules.send.round(player, this.roundAt(player, node, true));
  }

  private roundAt(player: Player, index: number, openView: boolean): FinalsRoundRecord {
    const { world } = player;
    const { bracket, rules } = this;
    const own = rules.entrantOf(player);
    const type = roundOf(index);
    const last = bracket.winnersOf(world, index).length - 1;
    const { game, status, startTime } = bracket.phaseOf(world, index) ?? { game: last, status: 4, startTime: 0 };
    const { attacker, defender } = bracket.gameAt(world, index, game);
    const sides = bracket.sidesOf(world, index).map((id): FinalsSideRecord => {
      const isAttacker = bracket.attackerOf(world, index, game) === id;
      return {
        ...rules.describe(world, id),
        isAttacker,
        formation: { ...(attacker!.playerId === id ? attacker : defender), elfList: rules.elvesOf?.(world, id) },
        totalSupportNum: this.cheersFor(world, index, id),
        finalsBuffList: ROUNDS.map((round) => this.inspiresFor(world, id, round)),
      };
    });
    const [left, right] = sides[1].id === own ? sides.toReversed() : sides;
    return {
      index,
      type,
      round: game + 1,
      status,
      startTime,
      left,
      right,
      openView,
      winnerId: startTime ? 0 : (bracket.winnersOf(world, index).at(-1) ?? 0),
      supportPlayerId: this.cheersOf(player)[index]?.id ?? 0,
    };
  }

  /** Who looks on hears of each phase, and sees each game. How the match goes on he has to ask. */
  private tellWatchers(world: World) {
    let hasPlayed = false;
    for (const player of world.online) {
      const known = this.watchOf(player);
      const { node, game } = known;
      if (!node) continue;
      const phase = this.bracket.phaseOf(world, node);
      const played = this.bracket.winnersOf(world, node).length;
      if (played > game) {
        hasPlayed = true;
        Object.assign(known, { game: played, status: phase?.status ?? 0 });
        const { losesGame } = this.arranged(world);
        const fight = losesGame ? null : this.replay(world, this.gameId(world, node, played - 1), player);
        this.rules.send.game(player, fight, played);
      } else if (phase && phase.status !== known.status) {
        known.status = phase.status;
        this.rules.send.status(player, phase.status);
      }
    }
    this.arranged(world).losesGame &&= !hasPlayed;
  }

  private cheersFor(world: World, node: number, id: number): number {
    const crowd = random(`cheers ${this.gameId(world, node, 0)} ${id}`);
    return Math.round(CROWD * crowd()) + (this.cheers(world).sums[node]?.[id] ?? 0);
  }

  private cheer(player: Player, id: number, option: number) {
    const { world, profile } = player;
    const { node } = this.watchOf(player);
    const sides: number[] = node ? this.bracket.sidesOf(world, node) : [];
    if (!sides.includes(id) || !this.bracket.phaseOf(world, node)) player.refuse('比賽已結束');
    if (sides.includes(this.rules.entrantOf(player))) player.refuse('參賽者不可助威');
    if (this.cheersOf(player)[node]) player.refuse('每場比賽只能助威一次');
    const { consumeItem = [], count: num = 1 } = row(this.rules.cheerSheet, option) ?? player.refuse('助威方式不存在');
    player.bag.take(consumeItem);
    this.cheersOf(player)[node] = { id, option };
    const { sums } = this.cheers(world);
    sums[node] = { ...sums[node], [id]: (sums[node]?.[id] ?? 0) + num };
    const answer = { templateId: option, supportId: id, profileId: profile.id };
    for (const one of world.online) if (this.watchOf(one).node === node) this.rules.send.cheered(one, answer);
  }

  /** By letter, once their match is decided. */
  private thank(world: World, node: number, winner: number) {
    const { name, cheerSheet, describe } = this.rules;
    for (const player of world.everybody) {
      const cheer = this.cheersOf(player)[node];
      if (!cheer) continue;
      const { winAward = [], loseAward = [] } = row(cheerSheet, cheer.option)!;
      const [verdict, attachment]: [string, Goods[]] = cheer.id === winner ? ['獲勝', winAward] : ['惜敗', loseAward];
      const content = `你助威的${describe(world, cheer.id).name}${verdict}，獎勵請查收附件。`;
      sendLetter(player, { title: `${name}助威獎勵`, content, attachment });
    }
  }

  private inspireNow(player: Player, read: number) {
    const { node } = this.watchOf(player);
    const phase = node ? this.bracket.phaseOf(player.world, node) : null;
    if (!phase || !this.bracket.sidesOf(player.world, node).includes(this.rules.entrantOf(player)))
      player.refuse('比賽已結束');
    if (phase.status === 4) player.refuse('雙方陣型鎖定後不可鼓舞');
    this.inspire(player, roundOf(node), 1, read);
  }

  private runNumber(world: World): number {
    return this.season.run(world).serial % (KIND / RUN);
  }

  private gameId(world: World, node: number, game: number): number {
    return this.rules.fightType * KIND + this.runNumber(world) * RUN + node * NODE + game;
  }

  private matchAt(player: Player, node: number): NodeRecords {
    const { world } = player;
    const sides: number[] = node > 0 && node < FINALISTS ? this.bracket.sidesOf(world, node) : [];
    if (!sides.length || sides.includes(0)) player.refuse('比賽尚未開始');
    const [left, right] = sides.map((id) => this.rules.describe(world, id));
    const recordList = this.bracket.winnersOf(world, node).map((id, game) => {
      const { name: winnerName, sid: winnerSid } = id === left.id ? left : right;
      return { round: game + 1, winnerName, winnerSid, fightRecord: this.gameId(world, node, game) };
    });
    return {
      type: roundOf(node),
      leftName: left.name,
      leftSid: left.sid,
      rightName: right.name,
      rightSid: right.sid,
      recordList,
    };
  }

  private ownMatches(player: Player): OwnRecords {
    const { world } = player;
    const own = this.rules.entrantOf(player);
    const recordList = this.bracket.wayOf(world, own).flatMap((node) => {
      const rival = this.bracket.sidesOf(world, node).find((id) => id !== own)!;
      const { name: targetName, sid: targetSid } = this.rules.describe(world, rival);
      return this.bracket.winnersOf(world, node).map((winner, game) => ({
        fightRecordId: this.gameId(world, node, game),
        battleType: roundOf(node),
        round: game + 1,
        result: Number(winner === own),
        targetName,
        targetSid,
      }));
    });
    return { inFinal: this.bracket.finalists(world).includes(own), recordList };
  }

  private inspiresFor(world: World, id: number, round: number): number {
    return this.inspires(world).counts[id]?.[round] ?? 0;
  }

  private inspiresOf(player: Player): InspireRecord[] {
    const own = this.rules.entrantOf(player);
    return ROUNDS.map((type) => ({ type, finalsBuff: this.inspiresFor(player.world, own, type) }));
  }

  private inspire(player: Player, round: number, num: number, read: number) {
    const { world } = player;
    const { inspired } = this.rules.send;
    const own = this.rules.entrantOf(player);
    const { inFinals, type = 0 } = this.bracket.treeFor(world, own);
    const before = this.inspiresFor(world, own, round);
    this.season.need(player);
    if (!inFinals) player.refuse('未進入決賽，無法鼓舞');
    if (!ROUNDS.includes(round) || round < type) player.refuse('該輪比賽已結束');
    if (before + num > MOST_INSPIRES) player.refuse('鼓舞次數已達上限');
    const prices = row('formula', this.rules.inspirePrices)!.prices!;
    const jade = Array.from({ length: num }, (_, i) => prices[Math.min(before + i, prices.length - 1)]);
    const price = jade.reduce((sum, one) => sum + one, 0);
    needRead(player, price, read, () => inspired(player, { type: round, finalsBuff: before, byMate: true }));
    player.bag.take([{ id: JADE, num: price }]);
    const paid = this.inspirePaid(player);
    paid[round] = (paid[round] ?? 0) + price;
    const { counts } = this.inspires(world);
    counts[own] = { ...counts[own], [round]: before + num };
    // All of a team read what the next one costs.
    for (const one of world.online) {
      const byMate = one !== player && { byMate: true };
      if (this.rules.entrantOf(one) === own) inspired(one, { type: round, finalsBuff: before + num, ...byMate });
    }
  }

  /** By letter: what his place brings, and the jade for rounds that he never reached. */
  private payOut(player: Player) {
    const { world } = player;
    const { name, entrantOf, awardSheet } = this.rules;
    const own = entrantOf(player);
    if (!this.bracket.finalists(world).includes(own)) return;
    const way = this.bracket.wayOf(world, own);
    const wins = way.filter((node) => this.bracket.winnersOf(world, node).at(-1) === own).length;
    const { awardItems: attachment = [] } = row(awardSheet, wins + 1)!;
    const place = PLACES[wins];
    sendLetter(player, {
      title: `${name}決賽獎勵`,
      content: `恭喜你在本屆${name}決賽中獲得${place}，獎勵請查收附件。`,
      attachment,
    });
    const fought = way.map(roundOf);
    const unused = Object.entries(this.inspirePaid(player)).filter(([round]) => !fought.includes(Number(round)));
    const num = unused.reduce((sum, [, jade]) => sum + jade, 0);
    const content = '未參與場次的鼓舞消耗已退還，請查收附件。';
    if (num) sendLetter(player, { title: `${name}鼓舞退還`, content, attachment: [{ id: JADE, num }] });
  }

  private guess(player: Player, id: number, option: number) {
    this.season.need(player, this.rules.guessStage);
    if (!this.bracket.finalists(player.world).includes(id)) player.refuse('該選手未進入決賽');
    if (this.guessOf(player).id) player.refuse('競猜後不可更改');
    const { consumeItem = [] } = row(this.rules.guessSheet, option) ?? player.refuse('競猜方式不存在');
    player.bag.take(consumeItem);
    Object.assign(this.guessOf(player), { id, option });
    this.rules.send.guessed(player, this.guesses(player));
  }

  private worshipped(world: World): WorshipPlayer[] {
    const { best, counts, faces } = this.honours(world);
    return best.map((id, i) => ({
      ...(faces[id] ?? this.rules.describe(world, id)),
      finalsRank: i + 1,
      worshipCount: counts[id] ?? 0,
    }));
  }

  private worship(player: Player, id: number) {
    const { best, counts } = this.honours(player.world);
    this.season.need(player, ...Array.from({ length: this.rules.guessStage }, (_, i) => i + 1));
    if (!best.includes(id)) player.refuse('該選手不在膜拜之列');
    player.counter(this.rules.worshipCounter).spend();
    counts[id] = (counts[id] ?? 0) + 1;
    player.bag.give(GIFT, true);
    this.rules.send.worshipped(player, { id, worshipCount: counts[id], awards: GIFT });
  }

  private tell(world: World, news: News) {
    for (const { index, winnerId } of news.matches) {
      if (!winnerId) continue;
      this.thank(world, index, winnerId);
      this.rules.promoted?.(world, winnerId, roundOf(index));
    }
    if (news.champion) this.crown(world, news.champion);
    for (const player of world.online) this.rules.send.news(player, news);
  }

  private crown(world: World, champion: number) {
    const { name, describe, endWithRun, guessSheet, send } = this.rules;
    const best = this.bracket.best(world);
    const faces = endWithRun ? Object.fromEntries(best.map((id) => [id, describe(world, id)])) : {};
    Object.assign(this.honours(world), { best, counts: {}, faces });
    const winner = describe(world, champion).name;
    for (const player of world.online)
      send.notice(player, `<#g>${plain(winner)}<#n>力克群雄，奪得<#o>${name}<#n>魁首！`);
    for (const player of world.everybody) {
      this.payOut(player);
      const { id, option } = this.guessOf(player);
      if (!id) continue;
      const isRight = id === champion;
      const { winAward = [], loseAward = [] } = row(guessSheet, option)!;
      const content = `本屆${name}的冠軍是${winner}。\n${isRight ? '你的眼光分毫不差' : '可惜你猜的另有其人'}，獎勵請查收附件。`;
      const attachment: Goods[] = isRight ? winAward : loseAward;
      sendLetter(player, { title: `${name}冠軍競猜`, content, attachment });
    }
  }
}
