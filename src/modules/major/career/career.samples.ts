import type { Samples } from '../../../../test/sample';
import { CareerCmd } from '../commands';

export default {
  hub: { open: CareerCmd },
} satisfies Samples;
