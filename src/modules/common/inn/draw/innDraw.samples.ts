import { COPPER_DRAW, JADE_DRAW } from '@/conf/inn/InnConstants';
import type { Samples } from '../../../../../test/sample';
import { InnDrawCmd } from '../../commands';

export default {
  free: { open: InnDrawCmd },
  shaken: { open: InnDrawCmd, taps: ['drawBtn', 500] },
  paid: {
    setUp: ({ player }) => {
      for (const id of [JADE_DRAW, COPPER_DRAW]) player.counter(id).spend();
      player.counter(COPPER_DRAW).countBuy();
    },
    open: InnDrawCmd,
    taps: ['drawMoneyBtn', 2500],
  },
} satisfies Samples;
