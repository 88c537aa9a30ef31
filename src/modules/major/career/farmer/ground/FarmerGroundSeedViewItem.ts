import { ItemView, ListCell } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { VITALITY } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, drawRichText, measureTextWidth } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';

const [WIDTH, HEIGHT, CELL] = [112, 176, 96];
const LONG_PRESS_MS = 320;

/** A seed with what sowing it takes. A tap raises "SEED_CLICK"; a long press tells what it is. */
export class FarmerGroundSeedViewItem extends ListCell<Item> {
  private readonly cell = this.addChild(new ItemView(CELL, CELL - 8));

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.pays = true;
    this.cell.pos((WIDTH - CELL) / 2, 34);
    this.cell.tooltipDelay = LONG_PRESS_MS;
    this.cell.on('ITEM_CLICK', this, () => Dispatcher.dispatch(this, 'SEED_CLICK', this.dataSource));
  }

  protected draw(seed: Item): void {
    const { graphics } = this;
    const template = seed.getTemplate();
    const { consumeStrengthen = 0 } = GameConfig.getPlantTemplate(template.target) ?? {};
    const text = { font: 'body', size: 20, bold: true, align: 'center', valign: 'middle' } as const;
    this.cell.dataSource = seed;
    this.cell.name = `seed${template.target}`;
    graphics.clear();
    const { name } = template;
    const size = measureTextWidth(name, text.size, 'body', true) > WIDTH ? 18 : text.size;
    graphics.fillText(name, WIDTH / 2, 16, { ...text, size, color: template.getHexColorInBright() });
    const color =
      GameData.profile.getCd(CounterId.VITALITY).getValue() < consumeStrengthen ? onPaper.bad : onPaper.text;
    const price = TextUtil.parse(TextUtil.getSmallPriceText(consumeStrengthen, VITALITY, color));
    drawRichText(graphics, price, WIDTH / 2, CELL + 56, { ...text, size: 22, color });
  }
}
