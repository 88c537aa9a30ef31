/*
 * Sets how the beast's tabbed page sits among other popups, sparing the festival hall from being
 * closed. A renewed start brings a feature id, which is turned into the feature that the base
 * class expects.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { FestivalMonsterChildCmd } from '../../../commands';
import { CommonActivityViewMediator } from '../../../shared/CommonActivityViewMediator';
import type { FestivalMonsterChildView } from './FestivalMonsterChildView';

/** It lies over the hall, which stays. */
export class FestivalMonsterChildViewMediator extends CommonActivityViewMediator<
  FestivalMonsterChildView,
  FestivalMonsterChildCmd
> {
  override hideRes = true;
  override closeOtherPopup = false;
  override closeExcepts = [FeatureId.FESTIVAL_HALL];

  override onStartAgain(featureId: number): void {
    super.onStartAgain(GameData.featureData.getFeature(featureId));
  }
}
