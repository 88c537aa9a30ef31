import type { Samples } from '../../../../test/sample';
import { EquipExploreResultBuyCmd as open } from '../commands';

export default {
  ways: { open, switches: [['體力設為', '20']] },
  closed: { open, account: 'new' },
  full: { open, switches: [['體力設為', '500']], taps: ['buyBtn'] },
} satisfies Samples;
