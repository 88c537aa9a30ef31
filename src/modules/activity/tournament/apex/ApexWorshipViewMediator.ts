import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ShopCmd } from '@/modules/common/commands';
import { WorshipViewMediator } from '../WorshipViewMediator';
import type { ApexWorshipView } from './ApexWorshipView';

const RULE = 8603;
const SHOPS = 20;

export class ApexWorshipViewMediator extends WorshipViewMediator<ApexWorshipView> {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { ruleBtn, shopBtn } = this.view;
    ruleBtn.visible = shopBtn.visible = true;
    ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    shopBtn.on('click', null, () => ShopCmd.start(new ShopGroupContext(GameData.shopData.shopGroupMap[SHOPS])));
  }
}
