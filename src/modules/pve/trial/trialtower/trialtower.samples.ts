import type { Samples } from '../../../../../test/sample';
import { TrialPointCmd } from '../../commands';

export default {
  frame: { open: () => TrialPointCmd.start(null) },
} satisfies Samples;
