import { ActivityId } from '@/conf/activity/ActivityId';
import { JADE } from '@/conf/goods';
import { AlertContext } from '@/core/ui';
import type { TowerExchange } from '@/model/meta/activity/TowerExchange';
import { GameData } from '@/model/meta/GameData';
import { TowerExchangeService } from '@/model/service/activity/open/TowerExchangeService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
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
    if (exchange.isFinish) return;
    const jade = (exchange.getTemplate()?.consumeItems ?? []).reduce((sum, cost) => {
      const missing = Math.max(0, cost.num - GameData.itemData.getItemNum(cost.id));
      return sum + missing * (cost.getTemplate().price?.num ?? 0);
    }, 0);
    const send = () => GameUtil.checkItem(JADE, jade, true, true) && this.service.towerExchange(exchange.templateId);
    if (!jade) {
      this.service.towerExchange(exchange.templateId);
      return;
    }
    const price = TextUtil.getSmallPriceText(jade, JADE, '#g', true);
    const text = GameResource.fill('塔券不足，是否消耗{0}補齊？', price);
    const question = new AlertContext(text, () => void send(), null, 'center');
    question.title = '購買';
    this.askHere(question);
  }

  private remind(exchange: TowerExchange, wished: boolean): void {
    this.service.remindTowerExchange(exchange.templateId, wished);
  }
}
