import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../shared/CommonActivityView';

const WELFARE = 5007;

/** The hub of the four milestones. */
export class WelfareActivityView extends CommonActivityView {
  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(WELFARE), first);
  }
}
