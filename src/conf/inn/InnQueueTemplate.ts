import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** Where guests wait. */
export class InnQueueTemplate extends Template {
  id = 0;
  skin = 0;
  order = 0;
  x = 0;
  y = 0;
  dir = 0;

  static getPosTemplate(skin: number, order: number): InnQueueTemplate | null {
    return GameConfig.getGroup('innQueue', 'skin', skin).find((one) => one.order === order) ?? null;
  }
}
