import { type RowOf, sheet } from '../../../game/sheet';

/** How skills work. */
export default sheet<RowOf<'skillType'>>([
  { id: 1, name: '主動' },
  { id: 2, name: '被動' },
  // The protagonist's
  { id: 11, name: '招式' },
  { id: 12, name: '輔助' },
  { id: 16, name: '絕技' },
  { id: 21, name: '心法' },
]);
