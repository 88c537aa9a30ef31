import { GameData } from '@/model/meta/GameData';
import { XuyuMirageTarget } from '@/model/meta/trial/XuyuMirageTarget';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples } from '../../../../../test/sample';
import { XuyuMirageCmd, XuyuMirageDoubleAwardCmd, XuyuMirageResetCmd, XuyuMirageWarriorCmd } from '../../commands';
import { XuyuMirageView } from './XuyuMirageView';

const after = (grade: number): Sample => ({ switches: [['幻境 ', String(grade)]], open: XuyuMirageCmd });

const SLIDE_MS = 600;
let stood = 0;

/** One victory after another brings the guards nearer. */
function slideOn(game: Game, ms: number): void {
  stood += ms;
  if (stood < SLIDE_MS) return;
  stood = 0;
  const { xuyuMirageData: data } = GameData;
  data.passId = (data.passId % 10) + 1;
  data.showTarget = [1, 2, 3].map((ahead) => XuyuMirageTarget.create({ templateId: data.passId + ahead }));
  game.all(XuyuMirageView)[0].drawRefreshTarget(data.showTarget[2]);
}

export default {
  run: { from: 'scene', taps: ['試煉', '須臾幻境'], heavy: true },
  slide: { open: XuyuMirageCmd, heavy: slideOn },
  awards: after(11),
  stageEnd: after(20),
  again: { switches: [...after(11).switches!, ...after(1).switches!], open: XuyuMirageCmd },
  box: { switches: [...after(10).switches!, '幻境寶箱'], open: XuyuMirageCmd },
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
