import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';

/** Who stands before whom while a clip plays: the usual order, or one that lets it pass between rows or columns. */
export const ORDER_USUAL = 0;
export const ORDER_ROWS = 1;
export const ORDER_COLUMNS = 2;

/** Below 0: a stands behind b. */
type Order = (a: FightWarriorView, b: FightWarriorView) => number;

const RESTING = 'pause';

/** Who rests stands behind everybody; of two who have run out, the later one is in front. */
export const sortFightWarriorViewCommon: Order = (a, b) => {
  const restsA = a.warrior?.action === RESTING;
  if (restsA !== (b.warrior?.action === RESTING)) return restsA ? -1 : 1;
  return a.depth > 0 && b.depth > 0 ? Math.sign(a.depth - b.depth) : 0;
};

const byPlace: Order = (a, b) => Math.sign(a.y - b.y) || Math.sign(b.x - a.x);

/** By cell, with the defenders behind: their front stands nearer than their back, and ours the other way round. */
const byCell =
  (first: 'row' | 'col', second: 'row' | 'col'): Order =>
  (a, b) => {
    const one = a.warrior;
    const other = b.warrior;
    if (!one || !other) return 0;
    if (one.side !== other.side) return one.side === SIDE_DEFENDER ? -1 : 1;
    const compare = (line: 'row' | 'col') => {
      const nearer = one[line] - other[line];
      return Math.sign(line === 'row' && one.side !== SIDE_DEFENDER ? nearer : -nearer);
    };
    return compare(first) || compare(second);
  };

const rows = byCell('row', 'col');
const columns = byCell('col', 'row');

export const sortFightWarriorView: Order = (a, b) => sortFightWarriorViewCommon(a, b) || byPlace(a, b);
export const sortFightWarriorViewByRow: Order = (a, b) =>
  sortFightWarriorViewCommon(a, b) || rows(a, b) || byPlace(a, b);
export const sortFightWarriorViewByCol: Order = (a, b) =>
  sortFightWarriorViewCommon(a, b) || columns(a, b) || byPlace(a, b);

/** Puts the fighters into their order. What lies between them in their layer keeps its place. */
export function arrangeFighters(views: FightWarriorView[], adjustType: number): void {
  const layer = views[0]?.parent;
  if (!layer) return;
  const order =
    adjustType === ORDER_ROWS
      ? sortFightWarriorViewByRow
      : adjustType === ORDER_COLUMNS
        ? sortFightWarriorViewByCol
        : sortFightWarriorView;
  const places = views.map((view) => layer.getChildIndex(view)).sort((a, b) => a - b);
  views.sort(order).forEach((view, i) => {
    if (layer.getChildAt(places[i]!) !== view) layer.setChildIndex(view, places[i]!);
  });
}
