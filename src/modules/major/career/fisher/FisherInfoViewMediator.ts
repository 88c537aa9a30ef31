import { CommonRuleView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { FisherLevelAwardCmd } from '../../commands';
import { SALE_GUIDE } from '../CareerInfoView';
import { walkTo } from '../walkTo';
import type { FisherInfoView } from './FisherInfoView';
import { BUYER, FISHER } from './fisher';

export class FisherInfoViewMediator extends AbstractPopupMediator<FisherInfoView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.saleBtn.on('click', this, this.onSale);
    view.levelAwardBtn.on('click', this, () => FisherLevelAwardCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(FISHER.rule));
    view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
    view.setData(GameData.careerData.getCareerByType(CareerType.FISHER));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FISHER_LEVEL_AWARD_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }

  private onSale(): void {
    this.getService(ProfileService).finishGuide(SALE_GUIDE);
    walkTo(BUYER);
  }
}
