import { GameData } from '@/model/meta/GameData';
import { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { WarriorPhotoInfoCmd } from '../../commands';

const entry =
  (formId: number): Sample['open'] =>
  (game) =>
    game.open(WarriorPhotoInfoCmd, new WarriorPhotoInfoContext(GameData.warriorData.getWarriorPhoto(formId)!));
const advance = (steps: number): Step[] => [...Array<Step>(steps).fill('upgradeBtn'), 4000];

export default {
  grid: { from: 'scene', taps: ['feature1004', 'feature100403'] },
  legends: {
    from: 'scene',
    taps: ['feature1004', 'feature100403', (game) => game.find('photoPanel').scrollTo(0, 0)],
    heavy: true,
  },
  bonus: { from: 'scene', taps: ['feature1004', 'feature100403', 'detailBtn'] },
  ready: { open: entry(22101) },
  missing: { open: entry(23001) },
  lacksStar: { open: entry(20101), taps: advance(1) },
  full: { switches: [['形態星級', '10101 10']], open: entry(10101), taps: advance(9) },
  alone: { open: entry(22201), taps: ['hideBtn'] },
} satisfies Samples;
