import { ItemView } from '@/component';
import { ListCell } from '@/component/list/ListCell';
import { ABOVE } from '@/component/tooltip/Tooltip';
import { Dispatcher } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 120;
const NAME_LINE = 30;
/** Who presses longer wants to read about the pill, and uses none. */
const PRESS_MS = 320;

class PillView extends ItemView {
  override tooltipDelay = PRESS_MS;
  override tooltipLayout = ABOVE;

  protected override drawNum(num: number): void {
    super.drawNum(`x${GameResource.getLongNumber(Math.ceil(num), GameResource.TEN_THOUSAND)}`);
  }
}

/** A kind of pills under its name. A tap raises "EXP_DAN_CLICK" with them. */
export class WarriorUpgradeViewItem extends ListCell<Item> {
  private readonly itemView = this.addChild(new PillView());

  constructor() {
    super();
    const { itemView } = this;
    this.size(WIDTH, NAME_LINE + itemView.height);
    this.pays = 'each';
    itemView.pos((WIDTH - itemView.width) / 2, NAME_LINE);
    itemView.on('ITEM_CLICK', this, (pill: Item) => Dispatcher.dispatch(this, 'EXP_DAN_CLICK', pill));
  }

  protected draw(pill: Item): void {
    const { graphics, itemView } = this;
    const { id, name } = pill.template;
    itemView.name = `pill${id}`;
    itemView.dataSource = pill;
    itemView.gray = !pill.num;
    graphics.clear();
    const color = pill.template.getHexColorInBright();
    graphics.fillText(name, WIDTH / 2, 0, { font: 'body', size: 20, bold: true, color, align: 'center' });
  }
}
