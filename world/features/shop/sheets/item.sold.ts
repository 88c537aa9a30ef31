import { OWN_COUNTERS } from '@/conf/goods';
import type { SheetFile } from '../../../game/sheet';

/** Whatever the market sells can be had there. */
export default ((rowsOf) => {
  const groups = new Map(rowsOf('shopType').map(({ type, group = 0 }) => [type, group]));
  const more = rowsOf('shopItem').flatMap(({ type, awardItem }) => {
    const group = groups.get(type);
    return awardItem && group && !OWN_COUNTERS.includes(group) ? { id: awardItem.id, path: [`1#shop#${group}`] } : [];
  });
  return { rows: [], refs: {}, more };
}) satisfies SheetFile;
