import type { Samples } from '../../../../test/sample';
import { ResFindCmd } from '../commands';

export default {
  missed: { open: ResFindCmd },
} satisfies Samples;
