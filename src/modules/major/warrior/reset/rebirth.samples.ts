import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples } from '../../../../../test/sample';
import { WarriorInfoCmd, WarriorResetLearnCmd } from '../../commands';

const frame =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(WarriorInfoCmd, new WarriorInfoContext(GameData.warriorData.getWarrior(id)!));

export default {
  free: { open: frame(225), taps: ['resetBtn'] },
  young: { setUp: ({ player }) => player.changeProfile({ level: 20 }), open: frame(225), taps: ['resetBtn'] },
  reborn: { open: frame(225), taps: ['resetBtn', '免費重生', 2600] },
  paid: {
    setUp: ({ player }) => player.counter(CounterId.WARRIOR_RESETS).spend(),
    open: frame(225),
    taps: ['resetBtn'],
  },
  awakening: { open: frame(225), taps: ['feature10040103', '覺醒重置'] },
  lesson: { open: WarriorResetLearnCmd },
} satisfies Samples;
