import type { Samples } from '../../../../test/sample';
import { PermitCmd as open } from '../commands';

export default {
  days: { from: 'scene', taps: ['feature10101'] },
  taken: { open, taps: ['領取', 3000] },
  foreshow: { open, taps: ['版本預告'] },
  foreshowTaken: { open, taps: ['版本預告', 'awardBox', 1500, (game) => game.tapAt(360, 60), 3000] },
} satisfies Samples;
