import { type RowOf, sheet } from '../../../game/sheet';

/** What the regional edition's publisher wants to hear of. */
export default sheet<RowOf<'kvtEvent'>>([
  { id: 1, key: 'FIRST_FIGHT' },
  { id: 2, key: 'FIRST_RECRUIT' },
  { id: 3, key: 'JOIN_CLAN' },
]);
