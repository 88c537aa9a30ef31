import type { Samples } from '../../../../test/sample';
import { NameCmd } from '../commands';

export default {
  proposed: { account: 'new', open: NameCmd },
} satisfies Samples;
