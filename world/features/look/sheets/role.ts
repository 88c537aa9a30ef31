import { measure } from '../../../art/being';
import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';

/** Each figure's measures follow from how it is drawn, unless a feature draws and measures it itself. */
export default ((rowsOf) => {
  const names = new Set(rowsOf('assets').map(({ url }) => url!));
  for (const { id } of rowsOf('role')) names.delete(id!);
  return sheet<RowOf<'role'>>([...names].map((id) => ({ id, ...measure(id) })));
}) satisfies SheetFile;
