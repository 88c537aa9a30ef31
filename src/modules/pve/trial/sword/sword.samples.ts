import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { SwordTrainCmd } from '../../commands';

/** By the stage and the waves won. */
const result = (how: string): Sample => ({
  switches: [['練劍結果', how]],
  taps: [(game) => game.waitFor('receiveBtn'), 2000],
});

export default {
  lane: { from: 'scene', taps: ['試煉', '練劍'] },
  tower: { open: () => SwordTrainCmd.start(GameData.featureData.getFeature(1005010702)) },
  someWaves: result('103 3'),
  allWaves: result('101 3'),
  noWave: result('202 0'),
} satisfies Samples;
