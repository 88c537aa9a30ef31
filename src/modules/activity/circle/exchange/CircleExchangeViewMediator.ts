/*
 * Handles the taps on the exchange's wares and the news of an opened floor. A ware that can be had
 * goes through the shared exchange helper to the service. For a locked one the player is told what
 * it lacks.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import type { CircleExchange } from '@/model/meta/circle/CircleExchange';
import { GameData } from '@/model/meta/GameData';
import { CircleExchangeService } from '@/model/service/activity/circle/CircleExchangeService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { exchangeWare, FloorWareCountViewMediator, tellWhatOpensFloor } from '../../shared/floorWares';
import type { CircleExchangeView } from './CircleExchangeView';

/**
 * The window for the count has its own mediator, so it must close by itself when this activity
 * stops. The stop of another activity leaves it open.
 */
class CircleWareCountViewMediator extends FloorWareCountViewMediator {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data }) => data.id === ActivityId.CIRCLE_EXCHANGE && this.removeMediator(this));
  }
}

export class CircleExchangeViewMediator extends ActivityScreenMediator<CircleExchangeView> {
  protected override readonly activityId = ActivityId.CIRCLE_EXCHANGE;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CIRCLE_EXCHANGE', this, this.onExchange);
    view.on('E_CIRCLE_EXCHANGE_LOCKED', this, this.tellWhatLacks);
    GameData.profile.activityData.circleExchanges.onUpdate(this, this.showNewFloor);
    // It may have opened while he was elsewhere.
    this.showNewFloor();
  }

  private showNewFloor(): void {
    // Updates of the record come for other reasons too, so only the flag for a new floor lets it
    // go on.
    if (!GameData.profile.activityData.circleExchanges.newFloorUnlock) return;
    this.getService(CircleExchangeService).showNewFloors();
    this.view.showNewFloor();
  }

  private onExchange(ware: CircleExchange): void {
    const { award, consume, limit } = ware.getTemplate();
    // Passed on as a function, because the count is settled later by the helper or by its window.
    const exchange = (count: number) => this.getService(CircleExchangeService).exchangeCircle(ware.templateId, count);
    exchangeWare({ award, consume, limit, left: ware.left }, exchange, CircleWareCountViewMediator);
  }

  private tellWhatLacks(ware: CircleExchange): void {
    const floor = ware.getFloor();
    // The same two cases as on the card: on an open floor the ware's own condition is what lacks,
    // otherwise the floor still has to be opened by consuming.
    if (floor?.unlock) TipsView.showAlert(ware.limitTextOf());
    else tellWhatOpensFloor(floor?.lessConsume);
  }
}
