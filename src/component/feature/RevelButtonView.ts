import { FeatureId } from '@/conf/feature/FeatureId';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureButton } from './FeatureButton';

/** Leads from a hero's pages to the revel, while that rewards what is done there. A tap raises "E_OPEN_REVEL". */
export class RevelButtonView extends FeatureButton {
  constructor() {
    super(GameData.featureData.getFeature(FeatureId.REVEL_QUESTS), 'round');
  }

  protected override onTap(): void {
    Dispatcher.dispatch(this, 'E_OPEN_REVEL');
  }
}
