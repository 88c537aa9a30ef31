/*
 * Sends the prize that the player affirms to the service, then closes the window. The view says
 * what is selected, and GameData says what is set already.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { isSettled } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { CardTreasureService } from '@/model/service/activity/draw/CardTreasureService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CardTreasurePrizeView } from './CardTreasurePrizeView';

export class CardTreasurePrizeViewMediator extends ActivityScreenMediator<CardTreasurePrizeView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.CARD_TREASURE;

  override onRegister(): void {
    super.onRegister();
    this.view.affirmBtn.on('click', this, this.onSet);
  }

  private onSet(): void {
    const { select } = this.view;
    // With neither a selection nor a prize both sides are undefined and this is true, which does
    // no harm: both branches below ask for a selection too.
    const isSame = select?.prizeTemplateId === GameData.cardTreasureData.treasurePrize?.prizeTemplateId;
    if (select && !isSettled(isSame))
      this.getService(CardTreasureService).changeCardTreasurePrize(select.prizeTemplateId);
    else if (select) TipsView.showAlert('寶物沒有發生變化');
    // The window closes in each case, also when nothing was selected.
    this.removeMediator(this);
  }
}
