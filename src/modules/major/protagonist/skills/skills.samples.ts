import type { Sample, Samples, Step } from '../../../../../test/sample';

const skills = (...taps: Step[]): Sample => ({ from: 'scene', taps: ['feature1003', 'feature100302', ...taps] });

export default {
  active: skills(),
  passive: skills('被動技能'),
  raise: skills('穿雲劍'),
  learn: skills('春風療傷'),
  byStar: skills('隨主角星級提升'),
  worn: skills('skillPos2'),
  replace: skills('skillPos2', '替換'),
  empty: skills('skillPos3'),
  taught: { switches: ['傳授技能'], taps: [1000] },
} satisfies Samples;
