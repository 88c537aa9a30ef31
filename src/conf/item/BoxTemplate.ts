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

  /** The pictures of its turntable. */
  get wheel(): { ground: string; button: string } {
    return { ground: `ui/bg/box_turntable_${this.uiBg}.png`, button: `ui/bg/box_button_${this.uiBg}.png` };
  }

  getGroupIds(): number[] {
    return [...this.groups];
  }
}
