// The rules of the event in which a whole server collects points, and what each player has of it.
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { sendRest } from '../mail/letters';
import { activity, givePoints, giveQuests, Ladder, Ranking } from './blocks';
import { bossAwards, bosses, SCORE, shares, singleAwards, themes, totalAwards } from './sharpPlusThemes';

const TOTAL = 21304;
const OWN = 21312;
const QUESTS = 14;

export const event = activity(3010);

export const stateOf = event.area('sharpPlus', (player) => ({
  score: event.isPractised(player) ? 320 : 0,
  shares: event.isPractised(player) ? 3 : 0,
  lastShareTime: 0,
  boxWaits: false,
  exchanged: {} as Record<number, number>,
  silenced: [] as number[],
  /** What holds for one day only. */
  today: { day: 0, seals: 0, hurtTaken: [] as number[] },
}));

/** Server → its points. */
const totalsOf = event.shared('sharpPlusTotals', () => ({}) as Record<string, number>);
const daysOf = event.shared('sharpPlusDays', () => ({ ranked: 0 }));

const FIRST_TOTAL = 42_000;

export const totalOf = ({ world, server }: Player): number => totalsOf(world)[server] ?? FIRST_TOTAL;

/** Others have come on. */
export function addToTotal(player: Player, points: number): void {
  const { world, server } = player;
  totalsOf(world)[server] = totalOf(player) + points;
  for (const one of world.online) if (one.server === server) one.push(TOTAL, totalOf(one));
}

export function addPoints(player: Player, points: number): void {
  if (!event.isOn(player.world)) return;
  stateOf(player).score += points;
  player.push(OWN, stateOf(player).score);
  addToTotal(player, points);
}

/** The last day is settled first: what it still owes depends on what was taken. */
export function todayOf(player: Player) {
  damageRank(player.world);
  const state = stateOf(player);
  const day = event.day(player.world);
  if (state.today.day !== day) state.today = { day, seals: 0, hurtTaken: [] };
  return state.today;
}

// These two bring points, so what they still owe at the end comes before the ladders'.
giveQuests(event, { type: QUESTS, points: SCORE });
event.on({ rest: takeHurtAwards });

const ladder = (name: string, tiers: typeof totalAwards, measure: (player: Player) => number) =>
  new Ladder(event, name, { rungs: tiers.map(({ id, score, awards }) => ({ id, need: score, awards })), measure });

export const totalLadder = ladder('sharpPlusTotal', totalAwards, totalOf);
export const singleLadder = ladder('sharpPlusSingle', singleAwards, (player) => stateOf(player).score);
export const shareLadder = new Ladder(event, 'sharpPlusShare', {
  rungs: shares.map(({ id, count, awards }) => ({ id, need: count, awards })),
  measure: (player) => stateOf(player).shares,
});

const ranking = new Ranking(event, 'sharpPlusBoss', { title: '試鋒傷害榜', top: 900_000, awards: [] });

const bossOn = (day: number) => bosses[day % bosses.length];
export const bossOf = (world: World) => bossOn(event.day(world));

/** What his damage has reached on the day of the rank, and he hasn't taken. That damage brings nothing more. */
function takeHurtAwards(player: Player): Goods[] {
  const { ranked } = daysOf(player.world);
  const { today } = stateOf(player);
  const taken = today.day === ranked ? today.hurtTaken : [];
  const damage = ranking.score(player);
  ranking.set(player, 0);
  const due = bossAwards.filter(
    ({ id, boss, hurt }) => boss === bossOn(ranked).id && hurt <= damage && !taken.includes(id),
  );
  return givePoints(
    player,
    SCORE,
    due.flatMap(({ awards }) => awards),
  );
}

/** The day's best damage. It begins anew with each day, and what the last one still owes comes by letter. */
export function damageRank(world: World): Ranking {
  const days = daysOf(world);
  const day = event.day(world);
  if (days.ranked !== day) {
    for (const player of world.everybody) sendRest(player, '鋒芒首領', takeHurtAwards(player), true);
    days.ranked = day;
    ranking.settle(world);
  }
  return ranking;
}

export function recordOf(player: Player) {
  const { world } = player;
  // This may settle the last day, which brings points.
  const { seals, hurtTaken } = todayOf(player);
  const { score, shares: shareCount, lastShareTime, boxWaits, exchanged, silenced } = stateOf(player);
  return {
    templateId: themes[0].id,
    totalScore: totalOf(player),
    totalReceiveds: [...totalLadder.of(player).taken],
    singleScore: score,
    singleReceiveds: [...singleLadder.of(player).taken],
    sealStrongCount: seals,
    bossId: bossOf(world).id,
    hurt: damageRank(world).score(player),
    bossAwardReceiveds: [...hurtTaken],
    shareCount,
    lastShareTime,
    canShareReceived: boxWaits,
    shareReceiveds: [...shareLadder.of(player).taken],
    exchangeCounts: { ...exchanged },
    exchangeSilenced: [...silenced],
  };
}
