import { CountPopup, limitText, mostToBuy } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import type { CircleExchange } from '@/model/meta/circle/CircleExchange';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityService } from '@/model/service/activity/CommonActivityService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import { openPopup } from '@/view/openPopup';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import type { CircleExchangeView } from './CircleExchangeView';

const ACTIVITY = 3034;

/** How many of a ware. */
class CircleExchangeCountView extends CountPopup {
  constructor(readonly ware: CircleExchange) {
    const { award, consume, limit } = ware.getTemplate();
    super({
      title: '兌換',
      buyLabel: '兌換',
      item: award ?? undefined,
      max: mostToBuy({ left: limit > 0 ? ware.left : undefined, price: consume }),
      limit: limit > 0 ? limitText('限兌', ware.left, limit) : '',
      price: (count) => consume && { id: consume.id, num: consume.num * count },
    });
  }
}

class CircleExchangeCountViewMediator extends AbstractPopupMediator<CircleExchangeCountView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.buyBtn.on('click', this, () => {
      this.getService(CommonActivityService).exchangeCircle(view.ware.templateId, view.currNum);
      this.removeMediator(this);
    });
  }
}

export class CircleExchangeViewMediator extends ActivityScreenMediator<CircleExchangeView> {
  protected get activity() {
    return GameData.activityData.getActivity(ACTIVITY);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { activityData: record } = GameData.profile;
    view.layout();
    view.setData(record);
    view.on('E_FLOOR', this, (id: number) =>
      view.selectNewFloor(record.circleExchangeFloorList.find(({ templateId }) => templateId === id)),
    );
    view.on('E_CIRCLE_EXCHANGE', this, this.onExchange);
    view.on('E_CIRCLE_EXCHANGE_LOCKED', this, this.tellWhatLacks);
    record.onUpdate(this, this.showNewFloor);
  }

  /** The new floor opens before the player's eyes. */
  private showNewFloor(): void {
    const { activityData: record } = GameData.profile;
    if (!record.newFloorUnlock) return;
    this.getService(CommonActivityService).showNewFloors();
    const floor = record.circleExchangeFloorList.findLast(({ unlock }) => unlock);
    if (!floor) return;
    this.view.selectNewFloor(floor);
    this.view.celebrate(floor);
  }

  private onExchange(ware: CircleExchange): void {
    const { consume } = ware.getTemplate();
    if (consume && !GameUtil.checkItemConsume(consume, true, true)) return;
    if (ware.left > 1) openPopup(CircleExchangeCountViewMediator, () => new CircleExchangeCountView(ware));
    else this.getService(CommonActivityService).exchangeCircle(ware.templateId, 1);
  }

  private tellWhatLacks(ware: CircleExchange): void {
    const floor = ware.getFloor();
    const { lessConsume } = floor ?? {};
    if (floor?.unlock) TipsView.showAlert(ware.limitTextOf());
    else if (lessConsume) {
      const lack = `${lessConsume.num}${GameConfig.getItemTemplate(lessConsume.id)?.name ?? ''}`;
      TipsView.showAlert(GameResource.getResource('再消耗{0}可解鎖本層禮包', lack));
    }
  }
}
