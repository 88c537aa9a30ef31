import type { Samples } from '../../../../test/sample';
import { MajorCmd } from '../commands';

export default {
  info: { from: 'scene', taps: ['feature1003'] },
  fresh: { account: 'new', open: MajorCmd },
} satisfies Samples;
