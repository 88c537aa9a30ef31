/*
 * Puts the two windows into their states: unpaid, with an award due, waiting for the next day, and
 * with each of six packs. One more sample starts from the scene and looks at the bubble.
 */
import type { Sample, Samples } from '../../../../test/sample';
import { AfterRechargeCmd, FirstRechargeCmd } from '../commands';

const paid: Sample['switches'] = [['買下商品', '101']];
/**
 * The payment stands before the switch that picks the pack, as these packs come after a first
 * payment.
 */
const pack = (id: number): Sample => ({
  switches: [...paid, ['改送首儲回禮', String(id)]],
  open: AfterRechargeCmd,
});

export default {
  unpaid: { open: FirstRechargeCmd },
  due: { switches: [['買下商品', '104']], open: FirstRechargeCmd, taps: ['累儲300NT$'] },
  waiting: { switches: paid, open: FirstRechargeCmd, taps: ['領取', 2000, (game) => game.tapAt(360, 200)] },
  bubble: {
    from: 'scene',
    switches: paid,
    taps: [({ world }) => world.advance(40_000), 2000],
    allow: { button: 'the bubble lies over its neighbour for a moment' },
  },
  warrior: pack(1),
  spirit: pack(2),
  title: pack(3),
  frame: pack(4),
  apparel: pack(5),
  box: { ...pack(6), heavy: true },
} satisfies Samples;
