import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Samples, Step } from '../../../../../test/sample';
import { ApexMatchResultCmd } from '../../commands';
import { MatchResultView } from '../match/MatchResultView';

const open = () => Facade.notify('OPEN_APEX_BATTLE');
const stage = (number: number): [string, string] => ['賽事階段', `1014 ${number}`];

function meet() {
  const { apexData } = GameData;
  const [, , ...bodies] = apexData.recruitedList.map((partner) => partner.getBodyAssets());
  apexData.targetInfo = { id: 1, name: '凌雲閣', sid: 2, fc: 16_200, score: 240, bodies };
  ApexMatchResultCmd.start();
}

/** The entrance, over and over. */
function meetAgain(game: Game) {
  if (!game.all(MatchResultView).length) meet();
}

/** The awards of the preliminaries, which are offered first. */
const paid: Step[] = ['領取', 1200, (game) => game.tapAt(360, 1150), 600];

export default {
  hub: { from: 'scene', taps: ['更多', '三才縱橫'] },
  training: { switches: [stage(3)], open },
  fighting: { switches: [stage(4)], open },
  tiers: { switches: [stage(4)], open, taps: ['排行'] },
  claimed: { switches: [stage(4)], open, taps: ['排行', '領取'] },
  ranks: { switches: [stage(4)], open, taps: ['排行', '積分排行'] },
  records: { switches: [stage(4)], open, taps: ['戰報'] },
  days: { switches: [stage(4)], open, taps: ['獎勵'] },
  day: { switches: [stage(4)], open, taps: ['獎勵', '領取'] },
  paid: { switches: [stage(4)], open, taps: ['獎勵', '領取', '領取', 1500] },
  attempts: { switches: [stage(4), '用盡三才次數'], open, taps: ['匹配對手'] },
  matching: { switches: [stage(4)], open, taps: ['匹配對手', 900] },
  matched: { switches: [stage(4)], open: meet, taps: [1200], heavy: meetAgain },
  lineUp: { from: 'scene', switches: [stage(4)], open, taps: ['匹配對手', 5200, 'countBox', 1500] },
  reminder: { switches: [stage(5)], open },
  guess: { switches: [stage(5)], open, taps: paid },
  finalists: { switches: [stage(5)], open, taps: [...paid, '前往競猜'] },
  support: { switches: [stage(5)], open, taps: [...paid, '前往競猜', '競猜'] },
  groups: { switches: [stage(6), ['下一輪', '1014']], open, taps: ['backBtn'] },
  champion: { switches: [stage(8)], open, taps: paid },
  worship: { open, taps: ['膜拜'] },
  over: { open, taps: [(game) => game.press('結束活動', 'a1014'), 600] },
} satisfies Samples;
