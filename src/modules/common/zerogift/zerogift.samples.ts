import { DAY } from '@/utils/spans';
import type { Samples, Step } from '../../../../test/sample';
import { ZeroGiftCmd } from '../commands';

const bought: Step[] = ['100檔', 'buyBtn', 600, '確定', 2000, (game) => game.tapAt(360, 200)];

export default {
  free: { open: ZeroGiftCmd },
  priced: { open: ZeroGiftCmd, taps: ['500檔'] },
  waiting: { open: ZeroGiftCmd, taps: bought },
  due: { open: ZeroGiftCmd, taps: [...bought, ({ world }) => world.advance(DAY), 9000] },
} satisfies Samples;
