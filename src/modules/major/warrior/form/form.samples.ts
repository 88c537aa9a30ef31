import { ItemView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { recruit } from '../../../../../world/features/warrior/warriors';
import { WarriorFormCmd } from '../../commands';

const forms =
  (formId: number): Sample['open'] =>
  (game) =>
    game.open(WarriorFormCmd, GameData.warriorData.formMap[formId]);
const five: Sample = { from: 'scene', setUp: ({ player }) => recruit(player, 232, false), open: forms(23204) };

export default {
  five,
  ready: { open: forms(22102) },
  taken: { open: forms(22102), taps: ['changeBtn', 3000, 'form22101'] },
  story: { open: forms(10101), taps: ['infoBtn'] },
  rule: { open: forms(10101), taps: ['ruleBtn'] },
  tooltip: { ...five, taps: ['changeBtn', '獲取途徑', (game) => game.tap(game.all(ItemView).at(-1)!)] },
} satisfies Samples;
