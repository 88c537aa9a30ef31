import { measure } from '../../../art/being';
import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';

/** Each figure's measures follow from how it is drawn. */
export default ((rowsOf) => {
  const names = new Set(rowsOf('assets').map(({ url }) => url!));
  return sheet<RowOf<'role'>>([...names].map((id) => ({ id, ...measure(id) })));
}) satisfies SheetFile;
