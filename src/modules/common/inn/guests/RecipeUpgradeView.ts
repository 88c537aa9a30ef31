import { type AttrLine, AttrRows, CostRow, Rays, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { InnFeature } from '@/conf/inn/InnConstants';
import type { RecipesTemplate } from '@/conf/inn/inn';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { InnRecipe } from '@/model/meta/inn/InnRecipe';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './RecipeUpgradeView.layout';

const RAYS = 420;

export interface RecipeUpgradeView extends Named<typeof layout> {}

/** A dish as it is and as it will be. */
export class RecipeUpgradeView extends AbstractPopup {
  private readonly rows = new AttrRows({ width: 600 });
  private readonly costs = new CostRow({ width: 600 });

  constructor(readonly recipe: InnRecipe) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.lightBox.addChild(new Rays(RAYS)).alpha = 0.6;
    this.rowsBox.addChild(this.rows);
    this.costBox.addChild(this.costs);
    this.recipe.onUpdate(this, this.draw);
    GameData.featureData.getFeature(InnFeature.RECIPES).onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { recipe, costs, upgradeBtn } = this;
    const [now, next] = [recipe.getTemplate(), recipe.getTemplate()?.getNextTemplate() ?? null];
    if (!now) return;
    const isHeld = !!next && next.innLevel > GameData.innData.inn.level;
    this.picture.skin = AssetsUtil.getInnBigDishUrl(recipe.type);
    this.nameLabel.text = `${now.name}　${GameResource.fill('{0}級', now.level)}`;
    this.rows.setData(linesOf(now, next));
    costs.visible = upgradeBtn.visible = !!next && !isHeld;
    this.maxLabel.visible = !next;
    if (next) costs.setData(now.consume);
    const note = isHeld ? GameResource.fill('客棧{0}級可繼續升級', next.innLevel) : '';
    writeIn(this.noteBox, note, { font: 'title', size: 28, color: onPaper.warn, align: 'center' });
    showRedDot(upgradeBtn, recipe.canUpgrade());
  }
}

function linesOf(now: RecipesTemplate, next: RecipesTemplate | null): AttrLine[] {
  const line = (name: string, write: (of: RecipesTemplate) => string) => ({
    name,
    value: write(now),
    next: next && write(next),
  });
  return [
    line('烹飪時間', ({ cookTime }) => `${cookTime / 1000}秒`),
    line('用餐時間', ({ eatTime }) => `${eatTime / 1000}秒`),
    line('售價', ({ currency }) => String(currency)),
  ];
}
