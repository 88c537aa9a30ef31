import { type RowOf, sheet } from '../../../game/sheet';

/** The thousand box on its screen. */
export default sheet<RowOf<'assets'>>([{ id: 9900140, url: 'thing_chest', bones: false }]);
