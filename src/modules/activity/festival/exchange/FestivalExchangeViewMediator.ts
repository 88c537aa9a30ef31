import type { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import type { FestivalExchangeView } from './FestivalExchangeView';

export class FestivalExchangeViewMediator extends AbstractPopupMediator<FestivalExchangeView> {
  private get festival(): FestivalService {
    return this.getService(FestivalService);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_EXCHANGE', this, this.onExchange);
    this.view.layout();
    this.view.setData(GameData.festivalData);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MONSTER_GET_EXCHANGE_DATA_SUCC', () => this.view.setData(GameData.festivalData));
  }

  /** What the login has asked for may have got lost. */
  override onStartAgain(): void {
    if (!GameData.festivalData.getExchangeList().length) this.festival.getFestivalExchangeData();
  }

  private onExchange({ templateId, consumeItem }: FestivalExchange): void {
    if (GameUtil.checkItemConsume(consumeItem, true, true)) this.festival.festivalExchange(templateId);
  }
}
