import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { ApparelCmd } from '../../commands';

const look = (id: number): Sample => ({ open: (game) => game.open(ApparelCmd, GameData.apparelData.apparelMap[id]) });

export default {
  ready: look(1007),
  worn: { ...look(1002), taps: ['changeBtn', 600] },
  clothes: { ...look(2001), taps: ['changeBtn', 600] },
  missing: look(1001),
  kind: { ...look(1001), taps: ['筆扇'] },
} satisfies Samples;
