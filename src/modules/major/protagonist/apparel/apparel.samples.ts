import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { ApparelCmd } from '../../commands';
import { ApparelView } from './ApparelView';

const look = (id: number): Sample => ({ open: (game) => game.open(ApparelCmd, GameData.apparelData.apparelMap[id]) });

export default {
  ready: look(1007),
  worn: { ...look(1002), taps: ['changeBtn', 600] },
  clothes: { ...look(2001), taps: ['changeBtn', 600] },
  missing: look(1001),
  kind: { ...look(1001), taps: ['筆扇'] },
  advance: { ...look(1002), taps: ['activeLightBtn'] },
  advanced: { ...look(1002), taps: ['activeLightBtn', 'activeBtn', 500] },
  short: { ...look(1002), taps: ['activeLightBtn', 'activeBtn', 1500, 'activeBtn'] },
  robe: { ...look(2001), taps: ['activeLightBtn'] },
  lights: { ...look(1006), taps: ['changeLightBtn'] },
  lit: { ...look(1006), taps: ['changeLightBtn', 'rightChangeBtn', 'closeBtn'] },
  dressed: { ...look(1006), taps: ['changeLightBtn', 'rightChangeBtn', 'closeBtn', '服飾'] },
  scene: { from: 'scene', ...look(1006), taps: ['changeLightBtn', 'rightChangeBtn', 'closeBtn', 'backBtn', 1500] },
  slide: {
    ...look(1007),
    heavy: (game) => {
      const [{ carousel }] = game.all(ApparelView);
      if (carousel.index % 5 === 0) carousel.goTo(5 - carousel.index);
    },
  },
} satisfies Samples;
