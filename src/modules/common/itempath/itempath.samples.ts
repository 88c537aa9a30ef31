import type { Samples } from '../../../../test/sample';
import { ItemPathCmd } from '../commands';

export default {
  copper: { open: () => ItemPathCmd.start(10100011) },
} satisfies Samples;
