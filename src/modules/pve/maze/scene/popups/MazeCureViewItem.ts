import { ListCell, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, HEIGHT, ICON] = [250, 86, 60];

/** A drug, held or not. */
export class MazeCureViewItem extends ListCell<Item> {
  private readonly nameBox = this.addChild(new Sprite())
    .pos(84, 0)
    .size(WIDTH - 96, HEIGHT);
  private picked = false;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  set selected(on: boolean) {
    this.picked = on;
    this.redraw();
  }

  protected draw(item: Item): void {
    const { graphics, picked } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, picked ? 'rowOwn' : 'row', 0, 0, WIDTH, HEIGHT);
    drawPicture(graphics, AssetsUtil.getItemUrl(item.templateId), 14, (HEIGHT - ICON) / 2, ICON, ICON);
    const text = GameResource.fill('{0}({1}個)', item.getTemplate().name, item.num);
    writeIn(this.nameBox, text, { size: 24, bold: true, color: picked ? onPaper.number : onPaper.text });
  }
}
