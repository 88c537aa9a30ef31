import { JADE } from '@/conf/goods';
import type { SheetFile } from '../../../game/sheet';
import { LIMIT_POOL } from '../goods';

/** Summons bring cards, fragments of whoever is there already, and what the week awards. */
export default ((rowsOf) => {
  const forms = rowsOf('warriorForm');
  const cards = new Map([
    ...rowsOf('warrior').map(({ card, initForm }) => [card, initForm] as const),
    ...forms.map(({ card, id }) => [card, id] as const),
  ]);
  const fragments = new Map(forms.map(({ id, fragment }) => [id, fragment]));
  const weekly = rowsOf('warriorLotteryWeekCountAward').flatMap(({ award = [] }) => award.map(({ id }) => id));
  const pools = rowsOf('warriorLotteryInfo').flatMap(({ type, commonAwards = [], advancedIds = [], awardIds = [] }) => {
    const isLimited = type === LIMIT_POOL;
    const dealt = isLimited ? awardIds.flatMap(({ ids }) => ids) : commonAwards.map(({ id }) => id);
    const heroes = dealt.filter((id) => cards.has(id));
    const pieces = [...heroes.map((id) => cards.get(id)), ...advancedIds].flatMap((id) => fragments.get(id) ?? []);
    return [...heroes, ...pieces].map((id) => ({ id, path: [isLimited ? '2#限定召喚' : '1#warriorLottery'] }));
  });
  const awarded = weekly.filter((id) => id !== JADE).map((id) => ({ id, path: ['1#warriorLottery'] }));
  return { rows: [], refs: {}, more: [...pools, ...awarded] };
}) satisfies SheetFile;
