/*
 * Opens the exchange for samples and taps its way to a floor, a locked ware, the count and a
 * purchase.
 */
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd } from '../../commands';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(3100806));

export default {
  floors: { open, heavy: true },
  manyWares: { open, taps: ['floor1'] },
  locked: { open, taps: ['floor4', '待解鎖', 300] },
  count: { open, taps: ['floor1', '30'] },
  newFloor: { open, taps: ['floor1', '30', 'buyBtn'] },
} satisfies Samples;
