/*
 * Gives the arrangements in which the formation can be looked at, most by one choice of the same
 * switch; `betweenWaves` reaches it by a button out of a demonstration fight.
 */
import { lineUp } from '@/modules/activity/summon/warriorup/warriorup.samples';
import type { Sample, Samples } from '../../../../test/sample';

const arranging = (kind: string): Sample => ({ switches: [['佈陣', kind]] });

export default {
  plain: arranging('普通'),
  narrow: arranging('限位'),
  maze: arranging('迷宮'),
  arena: arranging('演武'),
  mirage: arranging('幻境'),
  sharpPlus: arranging('鋒芒'),
  elements: arranging('五行'),
  warriorUp: lineUp,
  betweenWaves: { switches: [['演示戰鬥', 'sword']], taps: ['formBtn', 700] },
} satisfies Samples;
