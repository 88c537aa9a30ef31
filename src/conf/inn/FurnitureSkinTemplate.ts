import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** The looks of a piece of furniture. */
export class FurnitureSkinTemplate extends Template {
  id = 0;
  furniture = 0;
  /** 1: the first one. */
  type = 0;
  category = 0;
  /** The figure of the piece, and that of its chairs. */
  assets = 0;
  childAssets = 0;

  static getFurnitureSkinTemplate(furniture: number, type: number): FurnitureSkinTemplate | null {
    return GameConfig.getGroup('furnitureSkin', 'furniture', furniture).find((one) => one.type === type) ?? null;
  }
}
