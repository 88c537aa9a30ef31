import type { Samples } from '../../../../test/sample';
import { TowerExchangeCmd as open } from '../commands';

export default {
  list: { from: 'scene', taps: ['feature5019'] },
  short: { open, taps: ['兌換', 300, '兌換'] },
  reminded: { open, taps: ['remindBox'] },
} satisfies Samples;
