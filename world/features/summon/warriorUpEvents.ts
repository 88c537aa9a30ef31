// The rules of the limited hero events, and what each player has of them.
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { activity, Ladder, Ranking, Wares } from '../activity/blocks';
import {
  bosses,
  exchanges,
  gifts,
  hurtAwards,
  logins,
  lotteryInfos,
  pass,
  passLevels,
  rankAwards,
  type Theme,
  themes,
} from './warriorUpThemes';

const SHORT_OF_TOP = 12;
const EXCHANGED = 2215;
const SOLD = 2216;

/** `isUnderWay`: he has been there for a while. */
const newState = (isUnderWay: boolean) => ({
  /** Draws since the last featured hero, and all. */
  ensureCount: 0,
  lotteryCount: 0,
  days: isUnderWay ? 1 : 0,
  exp: isUnderWay ? (SHORT_OF_TOP - 1) * pass.need + 40 : 0,
  /** The card of the partner whom he has locked for the star gifts. */
  starWarriorId: 0,
  starGifts: [] as number[],
  paidStarGifts: [] as number[],
  /** The damage awards that he has taken, on that day. */
  hurtDay: 0,
  hurtTaken: [] as number[],
});

function createEvent(theme: Theme) {
  const { id } = theme;
  const run = activity(theme.activity);
  const infos = lotteryInfos.filter(({ type }) => type === id);
  const stateOf = run.area(`warriorUp${id}`, (player) => ({
    ...newState(run.isPractised(player)),
    /** The featured hero whom he draws for, by his row. Of a single one there is nothing to choose. */
    lotteryInfoId: infos.length > 1 ? 0 : infos[0].id,
  }));
  const levelOf = (player: Player) => 1 + Math.floor(stateOf(player).exp / pass.need);

  const logInLadder = new Ladder(run, `warriorUpLogin${id}`, {
    rungs: logins
      .filter(({ type }) => type === id)
      .map(({ id: rung, days, awardItems }) => ({ id: rung, need: days, awards: awardItems })),
    measure: (player) => stateOf(player).days,
  });
  const passTrack = new Ladder(run, `warriorUpPass${id}`, {
    rungs: passLevels
      .filter(({ type }) => type === id)
      .map(({ level, baseAward, highAward }) => ({ id: level, need: level, awards: baseAward, paidAwards: highAward })),
    measure: levelOf,
  });
  const exchange = new Wares(run, `warriorUpExchange${id}`, {
    wares: exchanges
      .filter(({ type }) => type === id)
      .map(({ id: ware, award, consumeList, limitNum }) => ({
        id: ware,
        awards: [award],
        costs: consumeList,
        limit: limitNum,
      })),
    sold: (player, { templateId, awards: [award] }) => {
      const { num } = exchanges.find((one) => one.id === templateId)!.award;
      player.push(EXCHANGED, { templateId, num: award.num / num });
    },
  });
  const shop = new Wares(run, `warriorUpGifts${id}`, {
    wares: gifts
      .filter(({ type }) => type === id)
      .map(({ id: ware, award, consume, shopId, limitNum, daily }) => ({
        id: ware,
        limit: limitNum,
        per: daily ? ('day' as const) : ('run' as const),
        // The shop hands out what is paid with money.
        ...(shopId ? { shopItem: shopId } : { awards: award, costs: consume ? [consume] : [] }),
      })),
    sold: (player, { templateId, bought }) =>
      player.push(SOLD, { templateId, bought, refreshTime: player.world.clock.now() }),
  });
  const ranking = new Ranking(run, `warriorUpBoss${id}`, {
    title: theme.name,
    top: 1_600_000,
    awards: rankAwards.map(({ rank: [, last], awards }) => ({
      upTo: last < 0 ? Number.POSITIVE_INFINITY : last,
      awards,
    })),
  });
  return { ...theme, run, stateOf, levelOf, logInLadder, passTrack, exchange, shop, ranking };
}

export const events = themes.map(createEvent);
export type WarriorUpEvent = (typeof events)[number];

export const eventOf = (player: Player, id: number): WarriorUpEvent =>
  events.find((event) => event.id === id) ?? player.refuse('活動不存在');

export const bossOf = ({ id, run }: WarriorUpEvent, world: World) => {
  const own = bosses.filter(({ type }) => type === id);
  return own[Math.max(0, run.run(world).stage - 1) % own.length];
};

/** Whoever wakes on another day has taken none of that day's awards. */
export function hurtTakenOf({ run, stateOf }: WarriorUpEvent, player: Player): number[] {
  const state = stateOf(player);
  const day = run.day(player.world);
  if (state.hurtDay !== day) Object.assign(state, { hurtDay: day, hurtTaken: [] });
  return state.hurtTaken;
}

export const hurtAwardOf = (player: Player, id: number) =>
  hurtAwards.find((award) => award.id === id) ?? player.refuse('獎勵不存在');

export function passOf({ stateOf, levelOf, passTrack }: WarriorUpEvent, player: Player) {
  const { taken, paidTaken, isPaid } = passTrack.of(player);
  return {
    passLevel: levelOf(player),
    passExp: stateOf(player).exp % pass.need,
    buyHighPass: isPaid,
    passBaseReceives: [...taken],
    passHighReceives: [...paidTaken],
  };
}

export function recordOf(event: WarriorUpEvent, player: Player) {
  const { stateOf, logInLadder, exchange, shop, ranking } = event;
  const { lotteryInfoId, ensureCount, lotteryCount, days, starWarriorId, starGifts, paidStarGifts } = stateOf(player);
  return {
    templateId: event.id,
    lotteryInfoId,
    ensureCount,
    lotteryCount,
    totalLoginDays: days,
    totalLoginReceiveds: [...logInLadder.of(player).taken],
    ...passOf(event, player),
    bossId: bossOf(event, player.world)?.id ?? 0,
    hurt: ranking.score(player),
    rank: ranking.rank(player),
    hurtReceiveds: [...hurtTakenOf(event, player)],
    exchangeInfo: Object.fromEntries(exchange.records(player).map(({ templateId, bought }) => [templateId, bought])),
    giftList: shop.records(player).map((gift) => ({ ...gift, refreshTime: player.world.clock.now() })),
    starWarriorId,
    receiveFreeGift: [...starGifts],
    receivePayGift: [...paidStarGifts],
  };
}
