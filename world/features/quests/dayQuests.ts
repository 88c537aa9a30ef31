import { JADE, STAMINA } from '@/conf/goods';
import { DAY } from '@/utils/spans';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, rowsOf } from '../../sheets';
import { staminaLeft } from '../activity/feasts';
import { questsOf, renew } from './quests';

const LISTED = 3605;
const RENEWED = 3606;
const DROPPED = 3604;
const AWARDED = 3607;
const MISSED = 44050;
const FOUND = 44051;

const DAILY = 2;
const DAILY_QUESTS = 800501;

/** Quests of the day and of the week: their kind, the counter that tells whether they are due, and their points. */
const periods = [
  { type: DAILY, counter: 2021, points: 10100032, awards: 'dailyAward' },
  { type: 3, counter: 2022, points: 10100033, awards: 'weekAward' },
];

/** What yesterday would have brought the player, by the rows of "resFind". He can buy it back until midnight. */
const lostOf = area('lost', ({ practised, world }) => ({
  /** On which he was last here. */
  day: world.clock.dayStart(),
  offers: (practised && !world.isEveryday ? { 1: 60, 3: 3 } : {}) as Record<number, number>,
}));

export const missedOf = (player: Player) =>
  Object.entries(lostOf(player).offers).map(([id, findCount]) => ({ templateId: Number(id), findCount }));

/** Notes what of yesterday can be had no more: the feasts and the awards for the day's points. All else has stayed. */
export function noteLost(player: Player) {
  const { clock } = player.world;
  const lost = lostOf(player);
  const today = clock.dayStart();
  const yesterday = today - DAY;
  // What a role had before its first day here, nobody knows.
  if (lost.day < today) {
    const taken: number[] = lost.day === yesterday ? player.profile.simpleData.dailyAward : [];
    const left = rowsOf('vitalityAward').filter(({ id, type }) => type === DAILY && !taken.includes(id));
    const goods = [
      ...(player.hasFeature(DAILY_QUESTS) ? left.flatMap(({ items = [] }) => items) : []),
      { id: STAMINA, num: staminaLeft(player, yesterday) },
    ];
    const sums = rowsOf('resFind').map(({ id, itemId }) => [
      id,
      goods.reduce((sum, one) => sum + (one.id === itemId ? one.num : 0), 0),
    ]);
    lost.offers = Object.fromEntries(sums.filter(([, num]) => num));
  }
  lost.day = today;
  player.push(MISSED, missedOf(player));
}

/** Begins the quests of a new day, and on Mondays those of a new week. */
export function renewQuests(player: Player) {
  for (const { type, counter, points, awards } of periods) {
    if (player.counter(counter).left <= 0) continue;
    player.counter(counter).spend();
    const { held } = questsOf(player);
    const own = rowsOf('quests').filter((quest) => quest.type === type);
    for (const { id } of own) {
      if (held[id!]) player.push(DROPPED, id);
      delete held[id!];
    }
    const rest = player.bag.count(points);
    if (rest) player.bag.take([{ id: points, num: rest }]);
    player.profile.simpleData[awards] = [];
    player.push(RENEWED, { type, questsAward: [], dailyFactor: 0 });
    player.push(
      LISTED,
      own.map(({ id }) => ({ ...renew(player, id!) })),
    );
  }
}

export function findMissed(player: Player, ids: number[]) {
  const counts = lostOf(player).offers;
  const found = [...new Set(ids)]
    .filter((id) => counts[id])
    .map((id) => ({ ...needRow('resFind', id), num: counts[id] }));
  if (!found.length) player.refuse('沒有可找回的資源');
  const price = found.reduce((sum, { price = 0, num }) => sum + price * num, 0);
  player.bag.take([{ id: JADE, num: price }]);
  const awards = found.map(({ itemId, num }) => ({ id: itemId!, num }));
  player.bag.give(awards, true);
  for (const { id } of found) counts[id!] = 0;
  player.push(FOUND, { templateIds: found.map(({ id }) => id), awards });
}

/** All awards that are due for the points of the day or of the week. */
export function awardPoints(player: Player, type: number) {
  const period = periods.find((one) => one.type === type) ?? player.refuse('獎勵不存在');
  const taken: number[] = player.profile.simpleData[period.awards];
  const points = player.bag.count(period.points);
  const due = rowsOf('vitalityAward').filter(
    (one) => one.type === type && !taken.includes(one.id) && points >= one.needNum!,
  );
  if (!due.length) player.refuse('活躍不足');
  const ids = due.map(({ id }) => id);
  taken.push(...ids);
  player.bag.give(
    due.flatMap(({ items = [] }) => items),
    true,
  );
  player.push(AWARDED, ids);
}
