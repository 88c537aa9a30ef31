import type { Sample, Samples } from '../../../../../test/sample';
import { XuyuMirageCmd, XuyuMirageResetCmd } from '../../commands';

const after = (grade: number): Sample => ({ switches: [['幻境 ', String(grade)]], open: XuyuMirageCmd });

export default {
  run: { from: 'scene', taps: ['試煉', '須臾幻境'], heavy: true },
  awards: after(11),
  stageEnd: after(20),
  reset: { open: XuyuMirageResetCmd },
} satisfies Samples;
