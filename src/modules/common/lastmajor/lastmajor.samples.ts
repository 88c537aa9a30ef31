import type { Samples } from '../../../../test/sample';
import { QuestsLastMajorCmd } from '../commands';

export default {
  end: { open: QuestsLastMajorCmd },
} satisfies Samples;
