import { GameConfig } from '@/conf/GameConfig';
import type { RecipesTemplate } from '@/conf/inn/inn';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';

/** A dish that the inn's cook knows. */
export class InnRecipe extends Updater {
  constructor(readonly type: number) {
    super();
  }

  get level(): number {
    return GameData.innData.inn.recipeInfo[this.type] ?? 0;
  }

  getTemplate(): RecipesTemplate | null {
    return GameConfig.getRecipesTemplate(this.type, this.level);
  }

  /** The inn's level and the player's goods are enough for its next level. */
  canUpgrade(): boolean {
    const template = this.getTemplate();
    const next = template?.getNextTemplate();
    return !!next && next.innLevel <= GameData.innData.inn.level && GameUtil.checkItemConsumeList(template!.consume);
  }
}
