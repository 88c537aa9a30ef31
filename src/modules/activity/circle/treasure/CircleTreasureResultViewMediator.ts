/*
 * Removes the mound's popup on its event and then shows the awards found.
 */
import { AwardResultOrderView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { CircleTreasureResultView } from './CircleTreasureResultView';

export class CircleTreasureResultViewMediator extends AbstractPopupMediator<CircleTreasureResultView> {
  override hidePveSceneContent = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CIRCLE_TREASURE_STOP', this, () => this.removeMediator(this));
  }

  /** The find is his, however the mound was left. */
  override onRemove(): void {
    // Taken before super.onRemove, so the awards do not depend on what that leaves of the view.
    // Without a template the list is empty and no alert appears.
    const awards = this.view.template?.awardItems ?? [];
    super.onRemove();
    if (awards.length && (GameData.inited || GameData.reconnect)) AwardResultOrderView.alert(awards);
  }
}
