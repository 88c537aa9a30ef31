/*
 * Joins the compass popup to the common mediator and turns hidePveSceneContent off.
 */
import { AbstractPopupMediator } from '@/view';
import type { CircleTreasureExploreView } from './CircleTreasureExploreView';

export class CircleTreasureExploreViewMediator extends AbstractPopupMediator<CircleTreasureExploreView> {
  override hidePveSceneContent = false;
}
