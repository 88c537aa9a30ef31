import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { InnGrowthService } from '@/model/service/common/inn/InnGrowthService';
import { AbstractPopupMediator } from '@/view';
import type { RecipeUpgradeView } from './RecipeUpgradeView';

export class RecipeUpgradeViewMediator extends AbstractPopupMediator<RecipeUpgradeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.upgradeBtn.clickHandler = () => this.upgrade();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_RECIPE_UPGRADE_SUCC', this.celebrate);
  }

  private upgrade(): void {
    const template = this.view.recipe.getTemplate();
    if (!template || !GameUtil.checkItemConsumeList(template.consume, true, true)) return;
    this.getService(InnGrowthService).upgradeRecipe(template);
  }

  private celebrate({ data: type }: Notice<'INN_RECIPE_UPGRADE_SUCC'>): void {
    if (type !== this.view.recipe.type) return;
    TipsView.showTextTweenEffect('upgrade_succ');
  }
}
