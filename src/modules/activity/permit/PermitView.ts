import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../shared/CommonActivityView';

const WELFARE = 10101;

/** The hub of the lasting welfare: awards for paying on many days, and what the next version brings. */
export class PermitView extends CommonActivityView {
  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(WELFARE), first);
  }
}
