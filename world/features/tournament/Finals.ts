import type { Finalist, WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import type { GuessAnswer, WorshipAnswer } from '@/model/service/activity/tournament/TournamentService';
import { random } from '../../art/draw';
import { shared } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { row } from '../../sheets';
import type { Timed } from '../activity/blocks';
import { sendLetter } from '../mail/letters';
import { plain } from '../social/chat';
import { Bracket, type BracketRules, type News } from './Bracket';

/** Until those who are worshipped have been chosen by a bracket. */
const WORSHIPPED = [860, 540, 410];
const GIFT = [
  { id: 10100001, num: 20 },
  { id: 10100011, num: 5000 },
];
const CROWD = 900;

export interface FinalsRules extends Omit<BracketRules, 'told'> {
  name: string;
  describe(world: World, id: number): Omit<Finalist, 'count'>;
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
  };
}

/** The finals of a tournament: its bracket, the guesses of the champion, and the worship of the best three. */
export class Finals {
  readonly bracket: Bracket;
  private readonly guessOf: (player: Player) => { id: number; option: number };
  /** They outlast the run. */
  private readonly honours: (world: World) => { best: number[]; counts: Record<number, number> };

  /** `key`: under which it is saved. */
  constructor(
    private readonly season: Timed,
    key: string,
    private readonly rules: FinalsRules,
  ) {
    this.bracket = new Bracket(season, `${key}Bracket`, { ...rules, told: (world, news) => this.tell(world, news) });
    this.guessOf = season.area(`${key}Guess`, () => ({ id: 0, option: 0 }));
    this.honours = shared(`${key}Honours`, () => ({
      best: rules.ancestors,
      counts: Object.fromEntries(rules.ancestors.map((id, i) => [id, WORSHIPPED[i]])),
    }));
  }

  /** What the client calls. */
  readonly methods = {
    getGuessChampinList: (player: Player) => this.rules.send.guessList(player, this.guesses(player)),
    guessChampin: takes([int, int], (player, id, option) => this.guess(player, id, option)),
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
    const { best, counts } = this.honours(world);
    return best.map((id, i) => ({
      ...{ ...this.rules.describe(world, id), finalsRank: i + 1, worshipCount: counts[id] ?? 0 },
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
    if (news.champion) this.crown(world, news.champion);
    for (const player of world.online) this.rules.send.news(player, news);
  }

  private crown(world: World, champion: number) {
    const { name, describe, guessSheet, send } = this.rules;
    const best = this.bracket.best(world);
    Object.assign(this.honours(world), { best, counts: {} });
    const winner = describe(world, champion).name;
    for (const player of world.online)
      send.notice(player, `<#g>${plain(winner)}<#n>力克群雄，奪得<#o>${name}<#n>魁首！`);
    for (const player of world.everybody) {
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
