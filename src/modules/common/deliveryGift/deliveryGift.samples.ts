/*
 * Samples of the pack screen: one with a single pack switched on, one with three and a tap on
 * `rightBtn`.
 */
import type { Sample, Samples } from '../../../../test/sample';
import { DeliveryGiftCmd } from '../commands';

const offered = (...ids: number[]): Sample['switches'] => ids.map((id) => ['送出限時禮包', String(id)]);

export default {
  single: { switches: offered(1), open: DeliveryGiftCmd },
  several: { switches: offered(1, 2, 3), open: DeliveryGiftCmd, taps: ['rightBtn'] },
} satisfies Samples;
