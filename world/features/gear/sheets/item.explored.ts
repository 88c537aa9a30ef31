import type { SheetFile } from '../../../game/sheet';

/** Whatever explorers find leads to the place where it lies. */
export default ((rowsOf) => {
  const found = rowsOf('equipExplore').flatMap(({ majorAwardList = [] }) => majorAwardList);
  return { rows: [], refs: {}, more: found.map(({ id }) => ({ id, path: [`1#equipExplore#${id}`] })) };
}) satisfies SheetFile;
