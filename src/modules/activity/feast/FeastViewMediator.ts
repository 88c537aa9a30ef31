import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { STAMINA } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeastService } from '@/model/service/activity/welfare/FeastService';
import { STAMINA_MAX } from '@/model/service/common/gear/ExploreService';
import { EquipExploreResultBuyCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { FeastView } from './FeastView';

const RULE = 5801;

export class FeastViewMediator extends AbstractPopupMediator<FeastView> {
  override closeWhenPopup = false;
  override hideWhenShowVip = true;
  private readonly service = this.getService(FeastService);

  override onRegister(): void {
    const { view } = this;
    view.buyCdBtn.on('click', null, () => EquipExploreResultBuyCmd.start());
    view.setData(GameData.profile.activityData.feasts);
    view.on('RECEIVE_BTN_CLICK', this, this.onReceiveBtnClick);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FEAST);
    super.onRegister();
  }

  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoadEffect('feast_effect');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FEAST_RECEIVE', this.onReceive);
    this.onNotify('FEAST_NPC_LEAVE', () => this.removeMediator(this));
    this.onNotify('ACHIEVE_QUESTS_VIEW_OPEN', () => this.removeMediator(this));
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FEAST);
    this.view.setData(null);
    this.service.checkFeastItemList();
    super.onRemove();
  }

  private onReceiveBtnClick(index: number): void {
    const stamina = GameData.profile.getCd(CounterId.STAMINA).getValue();
    const most = ConstantTemplate.getIntValue(STAMINA_MAX);
    if (stamina < most) {
      this.service.feast(index, true);
      return;
    }
    const price = TextUtil.getSmallPriceText(stamina, STAMINA, '#r');
    const text = GameResource.fill('體力已達上限{1}/{2}，無法繼續{0}', '領取', price, most);
    AlertView.alert(new AlertContext(text, null, false, 'center'));
  }

  private onReceive(): void {
    const { posterBox } = this.view;
    TipsView.showEffect('feast_effect', posterBox, posterBox.width / 2, posterBox.height / 2);
  }
}
