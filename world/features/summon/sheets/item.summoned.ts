import { JADE } from '@/conf/goods';
import type { SheetFile } from '../../../game/sheet';
import { COMMON_POOL, LIMIT_POOL, MEET_POOL, NEW_POOL } from '../goods';

const SOME_POOL = '1#warriorLottery';
const waysTo: Record<number, string> = {
  [NEW_POOL]: '1#newLottery',
  [COMMON_POOL]: '1#commonLottery',
  [MEET_POOL]: '1#meetLottery',
  [LIMIT_POOL]: '2#限定召喚',
};

/** Summons bring cards, fragments of whoever is there already, and what the week awards. */
export default ((rowsOf) => {
  const forms = rowsOf('warriorForm');
  const cards = new Map([
    ...rowsOf('warrior').map(({ card, initForm }) => [card, initForm] as const),
    ...forms.map(({ card, id }) => [card, id] as const),
  ]);
  const fragments = new Map(forms.map(({ id, fragment }) => [id, fragment]));
  const weekly = rowsOf('warriorLotteryWeekCountAward').flatMap(({ award = [] }) => award.map(({ id }) => id));
  const pools = rowsOf('warriorLotteryInfo').map(
    ({ type = 0, openLimit = 0, commonAwards = [], advancedIds = [], awardIds = [] }) => {
      const dealt = type === LIMIT_POOL ? awardIds.flatMap(({ ids }) => ids) : commonAwards.map(({ id }) => id);
      const heroes = dealt.filter((id) => cards.has(id));
      const pieces = [...heroes.map((id) => cards.get(id)), ...advancedIds].flatMap((id) => fragments.get(id) ?? []);
      return { type, isFirst: !openLimit, ids: [...heroes, ...pieces] };
    },
  );
  // Summoning opens with one of these pools. What both bring needs no other way.
  const opening = [NEW_POOL, COMMON_POOL].map((type) => pools.find((pool) => pool.type === type && pool.isFirst)!.ids);
  const isUsual = (id: number) => opening.every((ids) => ids.includes(id));
  const summoned = pools.flatMap(({ type, ids }) =>
    ids.map((id) => ({ id, path: [isUsual(id) ? SOME_POOL : (waysTo[type] ?? SOME_POOL)] })),
  );
  const awarded = weekly.filter((id) => id !== JADE).map((id) => ({ id, path: [waysTo[COMMON_POOL]] }));
  return { rows: [], refs: {}, more: [...summoned, ...awarded] };
}) satisfies SheetFile;
