import { dressButton, RecordCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { InnRecipe } from '@/model/meta/inn/InnRecipe';
import type { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type layout from './RecipeRenderer.layout';

export interface RecipeRenderer extends Named<typeof layout> {}

/** A dish with its level. Its button raises "UPGRADE_CLICK". */
export class RecipeRenderer extends RecordCell<InnRecipe, InnRecipe, 'upgrade'> {
  protected override readonly events = { upgrade: 'UPGRADE_CLICK' };

  constructor() {
    super();
    this.createView('RecipeRenderer');
    this.upgradeBtn.clickHandler = () => this.raise('upgrade');
  }

  protected describe(recipe: InnRecipe): InnRecipe {
    return recipe;
  }

  /** The red dot of the tab is counted whenever the player's goods have changed. */
  protected override alsoFollows(): Updater[] {
    return [GameData.featureData.getFeature(InnFeature.RECIPES)];
  }

  protected draw(recipe: InnRecipe): void {
    const { type, level } = recipe;
    const { name = '', currency = 0 } = recipe.getTemplate() ?? {};
    const levels = GameConfig.getGroup('recipes', 'type', type).length;
    const isOpen = GameData.featureData.isFeatureOpen(InnFeature.RECIPE_UPGRADE);
    const isTop = level >= levels;
    this.picture.skin = AssetsUtil.getInnBigDishUrl(type);
    this.nameLabel.text = name;
    this.levelLabel.text = isTop ? '已滿級' : GameResource.fill('{0}級', level);
    this.levelBar.value = level / levels;
    writeIn(this.noteBox, GameResource.fill('售價 <#o>{0}<#n>', currency), { color: onPaper.soft });
    dressButton(this.upgradeBtn, isTop || !isOpen ? null : { label: '升級', dot: recipe.canUpgrade() });
  }
}
