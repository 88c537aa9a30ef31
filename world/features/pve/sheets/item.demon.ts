import { COPPER, JADE } from '@/conf/goods';
import type { SheetFile } from '../../../game/sheet';

/** What demons leave leads to them, but for the money, which nobody hunts them for. */
export default ((rowsOf) => {
  const left = rowsOf('demon').flatMap(({ firstKillRandomGroup = [], killRandomGroup = [] }) => [
    ...firstKillRandomGroup,
    ...killRandomGroup,
  ]);
  const more = left
    .filter(({ id }) => id !== COPPER && id !== JADE)
    .map(({ id }) => ({ id, path: ['1#artifactDemon'] }));
  return { rows: [], refs: {}, more };
}) satisfies SheetFile;
