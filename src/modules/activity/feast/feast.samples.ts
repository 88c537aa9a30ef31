import type { Samples } from '../../../../test/sample';
import { FeastCmd as open } from '../commands';

const EVENING = Date.UTC(2027, 0, 6, 12);

export default {
  noon: { open },
  evening: { now: EVENING, open, taps: ['領取', 1200] },
  ways: { open, taps: ['buyCdBtn'] },
} satisfies Samples;
