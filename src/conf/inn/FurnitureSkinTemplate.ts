import { GameConfig } from '@/conf/GameConfig';
import { costs } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** A look of furniture: one that comes with a piece and its levels, or one that is sold for its whole category. */
export class FurnitureSkinTemplate extends Template {
  id = 0;
  name = '';
  /** The piece that it comes with; 0: it is sold. */
  furniture = 0;
  /** Of those that come with a piece, 1 is the first one. */
  type = 0;
  category = 0;
  /** The figure of the piece, and that of its chairs. */
  assets = 0;
  childAssets = 0;

  sellSkin = false;
  /** What activating it takes: goods, and a piece of that level. */
  consumeItems = costs();
  levelLimit = 0;

  static getFurnitureSkinTemplate(furniture: number, type: number): FurnitureSkinTemplate | null {
    return GameConfig.getGroup('furnitureSkin', 'furniture', furniture).find((one) => one.type === type) ?? null;
  }
}
