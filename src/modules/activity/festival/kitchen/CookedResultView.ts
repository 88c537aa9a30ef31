import { FANFARE, ItemView, ResultPopup, writeIn } from '@/component';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Sprite } from '@/engine';

const WIDTH = 640;
const DISH = { size: 104, zoom: 2.2 };

/** What has come out of the pot. `news`: what else that has brought. */
export class CookedResultView extends ResultPopup {
  constructor(
    private readonly dish: ItemTemplate,
    readonly news = '',
  ) {
    super({ frame: 'stage', quality: dish.color, sound: FANFARE });
  }

  override createChildren(): void {
    super.createChildren();
    const { dish, news } = this;
    const { size, zoom } = DISH;
    const item = this.figure.addChild(new ItemView(size, 96));
    item.pivot(size / 2, size / 2).scale(zoom).dataSource = dish;
    const line = (text: string, height: number, font: 'title' | 'body', letters: number) => {
      const box = new Sprite().size(WIDTH, height);
      writeIn(box, text, { on: 'dark', font, size: letters, align: 'center' });
      return box;
    };
    this.stack(line(dish.name, 64, 'title', 42), ...(news ? [line(news, 44, 'body', 26)] : []));
  }
}
