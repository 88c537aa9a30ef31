import { JADE } from '@/conf/goods';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, rowsOf } from '../../sheets';
import { questsOf, renew } from './quests';

const LISTED = 3605;
const RENEWED = 3606;
const DROPPED = 3604;
const AWARDED = 3607;
const MISSED = 44050;
const FOUND = 44051;

/** What a full day brings. */
const FULL_POINTS = 100;

/** Quests of the day and of the week: their kind, the counter that tells whether they are due, and their points. */
const periods = [
  { type: 2, counter: 2021, points: 10100032, awards: 'dailyAward' },
  { type: 3, counter: 2022, points: 10100033, awards: 'weekAward' },
];

/** What was missed yesterday and can be bought back. */
const missed = area('missed', ({ practised }): Record<number, number> => (practised ? { 1: 40, 2: 25 } : {}));

export const missedOf = (player: Player) =>
  Object.entries(missed(player)).map(([id, findCount]) => ({ templateId: Number(id), findCount }));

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

/** Notes what the player leaves behind, before the day takes it from him. */
export function noteMissed(player: Player) {
  if (!questsOf(player).begun) return;
  for (const { id, cd, itemId } of rowsOf('resFind')) {
    const left = cd ? player.counter(cd).left : FULL_POINTS - player.bag.count(itemId!);
    missed(player)[id!] = Math.max(0, left);
  }
  player.push(MISSED, missedOf(player));
}

export function findMissed(player: Player, ids: number[]) {
  const counts = missed(player);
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
