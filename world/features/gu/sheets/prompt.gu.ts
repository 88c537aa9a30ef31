import { type RowOf, sheet } from '../../../game/sheet';
import { hiddenRumors } from '../rumorKinds';

/** Somebody has told where a hidden rumour is. */
export default sheet<RowOf<'prompt'>>(
  hiddenRumors.map(({ id }) => ({ id, type: 1, icon: '100217', name: '傳聞回應' })),
);
