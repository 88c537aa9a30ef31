import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A box that is opened or spun for one of its awards. */
export class BoxTemplate extends Template {
  id = 0;
  type = 0;
  itemId = 0;
  uiBg = '';
  uiTitle = '';
  randomAward = false;
  groups: number[] = [];

  static getBoxTemplateByItem(itemId: number): BoxTemplate | null {
    return GameConfig.getGroup('box', 'itemId', itemId)[0] ?? null;
  }

  getGroupIds(): number[] {
    return [...this.groups];
  }
}
