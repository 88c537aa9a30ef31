import type { Samples } from '../../../../../test/sample';
import { FestivalShopCmd as open } from '../../commands';

export default {
  shelves: { open },
  count: { open, taps: ['30'] },
  single: { open, taps: ['120'] },
  bought: { open, taps: ['120', '確定'] },
} satisfies Samples;
