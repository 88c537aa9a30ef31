import { CommonRuleView } from '@/core/ui';
import type { InnRecipe } from '@/model/meta/inn/InnRecipe';
import { AbstractPopupMediator } from '@/view';
import { InnRecipeUpgradeCmd } from '../../commands';
import { RULE } from './mediators';
import type { RecipeView } from './RecipeView';

export class RecipeViewMediator extends AbstractPopupMediator<RecipeView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('UPGRADE_CLICK', this, (recipe: InnRecipe) => InnRecipeUpgradeCmd.start(recipe));
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RULE);
  }
}
