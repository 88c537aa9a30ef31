import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ElementPointService } from '@/model/service/pve/trial/ElementPointService';
import type { Sample, Samples } from '../../../../../../test/sample';
import { elementsOf } from '../../../../../../world/features/trial/elementProgress';
import { ElementAwardPreCmd, ElementPointAwardCmd, TrialPointCmd } from '../../../commands';
import { ElementPointView } from './ElementPointView';

const openArray = () => TrialPointCmd.start(GameData.featureData.getFeature(FeatureId.ELEMENT_TOWER));
/** So many guards of a tier have fallen. */
const fallen = (tier: number, count: number): Sample => ({
  setUp: ({ player }) => {
    const { elementPointData } = GameData;
    elementPointData.currentTier = tier;
    const current = elementPointData.getBattleElementTier()!;
    current.passPoint = current.tierPointList.slice(0, count).map(({ id }) => id);
    Object.assign(elementsOf(player), { tier, passed: [...current.passPoint] });
  },
  open: openArray,
});

export default {
  array: { from: 'scene', taps: ['試煉', '試煉之地'] },
  dealing: {
    open: openArray,
    taps: [60],
    heavy(game) {
      const [view] = game.all(ElementPointView);
      if (view.angle >= 360) view.draw();
    },
  },
  riot: fallen(2, 3),
  box: fallen(1, 5),
  seniorBox: fallen(2, 5),
  preview: { open: ElementAwardPreCmd },
  allServer: { open: ElementPointAwardCmd },
  formation: {
    open: () => Facade.getService(ElementPointService).attack(7101),
    taps: [1500],
  },
} satisfies Samples;
