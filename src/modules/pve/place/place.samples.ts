import type { Samples } from '../../../../test/sample';
import { PvePlaceCmd } from '../commands';

export default {
  here: { open: PvePlaceCmd },
} satisfies Samples;
