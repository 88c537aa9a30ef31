import { Facade } from '@/core/mvc';
import type { Samples } from '../../../../../test/sample';

const open = () => Facade.notify('OPEN_AREA_BATTLE');
const stage = (number: number): [string, string] => ['賽事階段', `1001 ${number}`];

export default {
  preliminary: { from: 'scene', taps: ['feature13001'] },
  waiting: { switches: [stage(6), ['活動下一階段', 'a1001']], open },
  ranks: { open, taps: ['排行'] },
  records: { open, taps: ['戰報'] },
  awards: { open, taps: ['scoreBtn'] },
  worship: { open, taps: ['膜拜'] },
  worshipped: { open, taps: ['膜拜', 'thumbBtn', 200] },
  guess: { switches: [stage(3)], open },
  finalists: { switches: [stage(3)], open, taps: ['前往競猜'] },
  support: { switches: [stage(3)], open, taps: ['前往競猜', '競猜'] },
  groups: { switches: [stage(4), '下一輪'], open },
  semiFinal: { switches: [stage(5)], open },
  final: { switches: [stage(5), '下一輪'], open, taps: [({ world }) => world.advance(300_000)] },
  champion: { switches: [stage(6)], open },
} satisfies Samples;
