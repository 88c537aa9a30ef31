import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A guest. */
export class GuestTemplate extends Template {
  /** The chance of each step of new guests, by the place of the last one in the queue. */
  static readonly GUEST_REFRESH_RATE = [1, 1, 0.9, 0.8, 0.7, 0.6, 0.5, 0.4, 0.3];

  id = 0;
  name = '';
  assets = 0;
  weight = 0;
  /** He comes to an inn of this level. */
  inneLevel = 0;
  desc = '';
  /** The dishes that he prefers, by their types. */
  recipes: number[] = [];
  /** The inn's experience that his meal brings. */
  expAward = 0;

  getRecipeTexts(): string {
    return this.recipes.map((type) => GameConfig.getRecipesTemplate(type, 1)?.name ?? '').join('、');
  }
}
