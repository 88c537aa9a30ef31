import { Facade } from '@/core/mvc';
import type { Samples } from '../../../../../test/sample';

const open = () => Facade.notify('OPEN_AREA_BATTLE');
const stage = (number: number): [string, string] => ['賽事階段', `1001 ${number}`];
/** The first match of the player is decided. */
const later = { switches: [stage(4), '下一輪'] as (string | [string, string])[], open };

export default {
  matches: { ...later, taps: ['戰績'] },
  match: { ...later, taps: ['戰績', '查看'] },
  replay: { ...later, taps: ['戰績', '查看', '觀看', 2500] },
  awards: { ...later, taps: ['排名獎'] },
  inspires: { switches: [stage(3)], open, taps: ['鼓舞'] },
  inspireCount: { switches: [stage(3)], open, taps: ['鼓舞', '鼓舞'] },
  inspired: { switches: [stage(3)], open, taps: ['鼓舞', '鼓舞', 'buyBtn'] },
} satisfies Samples;
