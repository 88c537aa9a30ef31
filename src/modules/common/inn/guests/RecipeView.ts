import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { RecipeRenderer } from './RecipeRenderer';
import type layout from './RecipeView.layout';

const ENTERING = 8;

export interface RecipeView extends Named<typeof layout> {}

/** The dishes that the inn's cook knows. */
export class RecipeView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    const { listView } = this;
    listView.itemRender = RecipeRenderer;
    new ListEntrance(listView, 'wave', { limit: ENTERING });
    listView.array = GameData.innData.inn.recipeList;
  }
}
