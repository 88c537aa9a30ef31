import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { AreaBattleFinalsGroupView } from './AreaBattleFinalsGroupView';

const { battleData } = GameData;
const open = () => Facade.notify('OPEN_AREA_BATTLE');
const stage = (number: number): [string, string] => ['賽事階段', `1001 ${number}`];

/** Another group five times a second. */
function leafThrough(game: Game) {
  const type = 1 + (Math.floor(clock.now / 200) % 4);
  const [view] = game.all(AreaBattleFinalsGroupView);
  if (view.currentGroup?.type !== type) view.event('REFRESH_SELECTED', type);
}

/** All three are worshipped each second. */
function worship(_game: Game, ms: number) {
  if (Math.floor(clock.now / 1000) === Math.floor((clock.now - ms) / 1000)) return;
  battleData.top3List = battleData.top3List.map((one) => ({ ...one, worshipCount: one.worshipCount + 1 }));
  battleData.update();
}

export default {
  preliminary: { from: 'scene', taps: ['feature13001'] },
  opponents: { open },
  early: { switches: [stage(1)], open },
  waiting: { switches: [stage(6), ['活動下一階段', 'a1001']], open },
  ranks: { open, taps: ['排行'] },
  records: { open, taps: ['戰報'] },
  noRecords: { open, taps: [() => battleData.setRecordList([]), '戰報'] },
  awards: { open, taps: ['scoreBtn'] },
  overtaken: { switches: ['被人挑戰'], open: () => {} },
  worship: { open, taps: ['膜拜'], heavy: worship },
  worshipped: { open, taps: ['膜拜', 'thumbBtn', 250] },
  guess: { switches: [stage(3)], open },
  finalists: { switches: [stage(3)], open, taps: ['前往競猜'] },
  support: { switches: [stage(3)], open, taps: ['前往競猜', '競猜'] },
  guessed: { switches: [stage(3)], open, taps: ['前往競猜', '競猜', 'consumeBtn'] },
  groups: { switches: [stage(4), '下一輪'], open, heavy: leafThrough },
  semiFinal: { switches: [stage(5)], open },
  final: { switches: [stage(5), '下一輪'], open, taps: [({ world }) => world.advance(300_000)] },
  champion: { switches: [stage(6)], open },
} satisfies Samples;
