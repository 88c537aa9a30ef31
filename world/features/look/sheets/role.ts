import { beingNamed, measure } from '../../../art/being';
import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';

/** Each figure's measures follow from how it is drawn, unless a feature draws and measures it itself. A weapon follows the
 * one who holds it. */
export default ((rowsOf) => {
  const names = new Set(rowsOf('assets').map(({ url }) => url!));
  for (const name of names) if (['held', 'lit'].includes(beingNamed(name).kind)) names.delete(name);
  for (const { id } of rowsOf('role')) names.delete(id!);
  return sheet<RowOf<'role'>>([...names].map((id) => ({ id, ...measure(id) })));
}) satisfies SheetFile;
