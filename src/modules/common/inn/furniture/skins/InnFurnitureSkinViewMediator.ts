import { RuleId } from '@/conf/feature/RuleId';
import type { Notice } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Furniture } from '@/model/meta/inn/Furniture';
import type { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import { AbstractPopupMediator } from '@/view';
import { InnFurnitureSkinResultCmd } from '../../../commands';
import type { InnFurnitureSkinView } from './InnFurnitureSkinView';

export class InnFurnitureSkinViewMediator extends AbstractPopupMediator<InnFurnitureSkinView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('ON_SELECTED', this, this.selectTable);
    view.on('E_ALL_USE_SKIN', this, (skin: FurnitureSkin) =>
      this.getService(InnFurnitureService).onChangeAllFtSkin(skin),
    );
    view.on('E_UN_LOCK', this, this.activate);
    view.leftBtn.clickHandler = () => this.selectTable(view.neighbour(-1));
    view.rightBtn.clickHandler = () => this.selectTable(view.neighbour(1));
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RuleId.FURNITURE);
    this.selectTable(view.firstTab);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_SKIN_ACTIVE', ({ data }: Notice<'INN_SKIN_ACTIVE'>) => InnFurnitureSkinResultCmd.start(data));
    this.onNotify('INN_SKIN_UPDATE', () => TipsView.showAlert('替換成功'));
  }

  private selectTable(furniture: Furniture | null): void {
    const { view } = this;
    if (!furniture) return;
    if (furniture.level > 0) {
      view.selectTab(furniture);
      return;
    }
    // The screen opens there all the same: a skin may wait to be activated before its kind has a piece.
    if (!view.currentId) view.showSkins(furniture);
    view.moveTab(furniture);
    TipsView.showAlert('未添置此類傢俱');
  }

  private activate(skinId: number): void {
    const { consumeItems } = GameData.innData.furnitureSkinShowMap[skinId].getTemplate();
    if (GameUtil.checkItemConsumeList(consumeItems, false, true))
      this.getService(InnFurnitureService).activeFurnitureSkin(skinId);
  }
}
