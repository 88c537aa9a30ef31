import { type RowOf, sheet } from '../../../game/sheet';

/** The mines of the hunt. */
export default sheet<RowOf<'assets'>>([
  { id: 9004101, url: 'thing_iron', bones: false },
  { id: 9004102, url: 'thing_skyIron', bones: false },
]);
