import { jadeForMissing } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { TowerExchange } from '@/model/meta/activity/TowerExchange';
import { GameData } from '@/model/meta/GameData';
import { TowerExchangeService } from '@/model/service/activity/open/TowerExchangeService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { TowerExchangeView } from './TowerExchangeView';

export class TowerExchangeViewMediator extends ActivityScreenMediator<TowerExchangeView> {
  override hideRes = true;
  protected override readonly activityId = ActivityId.TOWER_EXCHANGE;
  private readonly service = this.getService(TowerExchangeService);

  override onRegister(): void {
    const { view } = this;
    view.setData(GameData.profile.activityData.towerExchanges);
    view.on('E_EXCHANGE', this, this.exchange);
    view.on('E_CHECKBOX', this, this.remind);
    super.onRegister();
  }

  /** Missing vouchers cost jade, after a question. */
  private exchange(exchange: TowerExchange): void {
    const price = () => jadeForMissing(exchange.getTemplate()?.consumeItems ?? []);
    const pay = () => this.service.towerExchange(exchange.templateId);
    if (exchange.isFinish) return;
    if (price().num) this.askHere(payQuestion({ price, text: '塔券不足，是否消耗{0}補齊？', pay }, { title: '購買' }));
    else pay();
  }

  private remind(exchange: TowerExchange, wished: boolean): void {
    this.service.remindTowerExchange(exchange.templateId, wished);
  }
}
