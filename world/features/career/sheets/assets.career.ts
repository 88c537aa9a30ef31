/*
 * Career figures, plus the fisherman, who is marked as having bones.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/figures';

export default sheet<RowOf<'assets'>>([...assetsRows, { id: 9900150, url: 'fisherman', bones: true }]);
