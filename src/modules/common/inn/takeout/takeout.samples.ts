import { HOUR } from '@/utils/spans';
import type { Sample, Samples } from '../../../../../test/sample';
import { NOON } from '../../../../../world';
import { InnTakeoutCmd } from '../../commands';

const open = InnTakeoutCmd;
const orders = (...ids: number[]): Sample['switches'] => ids.map((id) => ['外送點餐', String(id)]);

export default {
  early: { open, now: NOON - 5 * HOUR },
  orders: { open, switches: orders(4, 1, 5) },
  full: { open, switches: ['外送補滿訂單', ['外送積分', '90']] },
  order: { open, switches: orders(5), taps: ['accept5', 900] },
  late: { open, switches: orders(2), taps: ['accept2', 300, (game) => game.press('外送已送', '11'), 1200] },
  award: { open, switches: [['外送積分', '90']], taps: ['stop40', 900] },
  way: { from: 'scene', open, switches: orders(5), taps: ['accept5', 900, '立即前往', 3200] },
  customer: { from: 'scene', open, switches: orders(5), taps: ['accept5', 900, '立即前往', 9000] },
} satisfies Samples;
