import { CounterId } from '@/conf/profile/CounterId';

import type { Samples } from '../../../../../test/sample';
import { InnDrawCmd } from '../../commands';

export default {
  free: { open: InnDrawCmd },
  shaken: { open: InnDrawCmd, taps: ['drawBtn', 500] },
  paid: {
    setUp: ({ player }) => {
      for (const id of [CounterId.INN_JADE_DRAWS, CounterId.INN_COPPER_DRAWS]) player.counter(id).spend();
      player.counter(CounterId.INN_COPPER_DRAWS).countBuy();
    },
    open: InnDrawCmd,
    taps: ['drawMoneyBtn', 2500],
  },
} satisfies Samples;
