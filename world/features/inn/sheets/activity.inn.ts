import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../../activity/schedule';

/** The inn's hours. */
export default sheet<ActivityRow>([
  { id: 1001, name: '宴席' },
  { id: 1004, name: '外賣訂單' },
]);
