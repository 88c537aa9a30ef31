import { JADE } from '@/conf/goods';
import type { SheetFile } from '../../../game/sheet';

const GREAT = 2;

/** The great prizes among the clan's cards are worth a walk. */
export default ((rowsOf) => {
  const prizes = rowsOf('clanLottery').flatMap(({ poolType, awardItem }) =>
    awardItem && poolType === GREAT && awardItem.id !== JADE ? awardItem.id : [],
  );
  return { rows: [], refs: {}, more: prizes.map((id) => ({ id, path: ['1#clanCard'] })) };
}) satisfies SheetFile;
