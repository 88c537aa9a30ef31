import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ApparelService } from '@/model/service/common/artifact/ApparelService';
import { AbstractFullPopupMediator } from '@/view';
import { ApparelChangeLightCmd, type ApparelCmd, ApparelLightCmd } from '../../commands';
import type { ApparelView } from './ApparelView';

declare module '@/core/mvc' {
  interface Notifications {
    APPAREL_VIEW_OPEN: undefined;
  }
}

export class ApparelViewMediator extends AbstractFullPopupMediator<ApparelView, ApparelCmd> {
  override closeWhenFullPopup = false;
  /** They lead here, and get the player back. */
  override closeExcepts = [FeatureId.ARTIFACTS];
  override hideTopChat = true;
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', view, view.selectTab);
    view.changeBtn.on('click', this, this.onChange);
    view.activeLightBtn.on('click', this, () => ApparelLightCmd.start(view.currentApparel));
    view.changeLightBtn.on('click', this, () => ApparelChangeLightCmd.start(view.currentApparel));
    this.notify('APPAREL_VIEW_OPEN');
  }

  override onStartAgain(apparel: ApparelCmd['context']): void {
    if (apparel) this.view.setApparel(apparel);
  }

  /** Activates the look, or wears it. */
  private onChange(): void {
    const { currentApparel: apparel } = this.view;
    const template = apparel.getTemplate();
    if (!template) this.getService(ApparelService).takeOff(apparel.type);
    else if (apparel.active) this.getService(ApparelService).changeApparel(template, 1);
    else if (GameUtil.checkItem(template.itemId, 1, true, true)) {
      const item = GameData.itemData.getItemPack(2).getItemByTemplateId(template.itemId);
      if (item) this.getService(ApparelService).activate(item);
    }
  }
}
