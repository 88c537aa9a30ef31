import type { Samples } from '../../../../test/sample';
import { PermitCmd as open } from '../commands';

export default {
  unbound: { open, taps: ['開服返利'] },
  bound: { open, taps: ['開服返利', 'btnBound', 1000, '領取', 2000, (game) => game.tapAt(360, 60)] },
} satisfies Samples;
