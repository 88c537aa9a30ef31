/*
 * Publishes the mirage's events without their grade. A merchant's row also loses consume, while
 * the other types keep it.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { MERCHANT, mirageEvents } from '../mirageEvents';

export default sheet<RowOf<'xuyuMirageEvent'>>(
  mirageEvents.map(({ grade: _, consume, ...event }) => ({ ...event, ...(event.type !== MERCHANT && { consume }) })),
  { consume: 'item', shopIds: 'xuyuMirageEventShopItem' },
);
