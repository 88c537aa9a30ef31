import type { Sample, Samples } from '../../../../../test/sample';
import { XuyuMirageCmd, XuyuMirageDoubleAwardCmd, XuyuMirageResetCmd, XuyuMirageWarriorCmd } from '../../commands';

const after = (grade: number): Sample => ({ switches: [['幻境 ', String(grade)]], open: XuyuMirageCmd });

export default {
  run: { from: 'scene', taps: ['試煉', '須臾幻境'], heavy: true },
  awards: after(11),
  stageEnd: after(20),
  double: { from: 'scene', taps: ['試煉', '須臾幻境', '雙倍'] },
  doubleDue: {
    switches: [['幻境 ', '11']],
    open: XuyuMirageDoubleAwardCmd,
    taps: ['購買雙倍獎勵', '確定'],
  },
  rank: { from: 'scene', taps: ['試煉', '須臾幻境', '排行'] },
  merchant: { switches: [['幻境事件', '1']], open: XuyuMirageCmd },
  recovery: { switches: [['幻境事件', '2']], open: XuyuMirageCmd },
  revival: { switches: [['幻境事件', '3']], open: XuyuMirageCmd },
  warriors: { switches: [['幻境事件', '3']], open: XuyuMirageWarriorCmd },
  reset: { open: XuyuMirageResetCmd },
} satisfies Samples;
