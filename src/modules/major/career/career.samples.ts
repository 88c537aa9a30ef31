import type { Samples } from '../../../../test/sample';
import { CareerCmd } from '../commands';
import { walkTo } from './walkTo';

export default {
  hub: { open: CareerCmd },
  place: { from: 'scene', open: () => walkTo(10010031), taps: [1600] },
  buyer: { from: 'scene', open: () => walkTo(10059531), taps: [14_000] },
} satisfies Samples;
