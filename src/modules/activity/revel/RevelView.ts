import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../shared/CommonActivityView';

const HUB = 23001;

/** The revel's tabs. */
export class RevelView extends CommonActivityView {
  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(HUB), first);
  }
}
