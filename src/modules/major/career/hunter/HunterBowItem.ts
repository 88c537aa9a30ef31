/*
 * Draws one of the hunter's bows in one of three states: active with a stamp, ready to be
 * activated, or still to be obtained. A tap on the button raises the event that fits the state,
 * and the listener does the rest.
 */
import { CostCell, dressButton, ItemView_88_80, ListCell, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import type { HuntBow } from '@/model/meta/career/HuntBow';
import type layout from './HunterBowItem.layout';

export interface HunterBowItem extends Named<typeof layout> {}

/** A bow of the hunter. Raises "BOW_ACTIVE" and "BOW_PATH" with its template's id. */
export class HunterBowItem extends ListCell<HuntBow> {
  private readonly cell = Object.assign(new ItemView_88_80(), { showNum: false });
  private readonly cost = new CostCell();
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('HunterBowItem');
    this.bowBox.addChild(this.cell);
    // addChild returns the cell, which is then scaled to the box's 64: a cell 80 wide would shrink
    // to 0.8.
    this.costBox.addChild(this.cost).scale(64 / this.cost.width);
    this.stampBox.addChild(this.stamp);
    this.activeBtn.on('click', this, this.onActive);
  }

  protected draw(bow: HuntBow): void {
    const { name, desc, consumeList } = bow.getTemplate();
    const { actived, available } = bow;
    this.cell.dataSource = bow.getItemTemplate();
    this.nameLabel.text = name;
    this.nameLabel.color = bow.getItemTemplate().getHexColorInBright();
    this.descLabel.text = desc;
    this.costBox.visible = !actived;
    // Only the first item of the price is shown, and none for an active bow.
    this.cost.dataSource = actived ? null : consumeList[0];
    // An active bow gives null instead of a button's dress; otherwise label, kind and dot all
    // follow available.
    dressButton(
      this.activeBtn,
      actived
        ? null
        : { label: available ? '啟動' : '獲取', kind: available ? 'primary' : 'secondary', dot: available },
    );
    // Set at each draw, since the cell may have shown an active bow before.
    this.stamp.show(actived ? '已啟動' : '');
  }

  /**
   * Decides by the same available as the label, so 啟動 raises "BOW_ACTIVE" and 獲取 raises
   * "BOW_PATH". A cell without a bow raises nothing.
   */
  private onActive(): void {
    const { dataSource: bow } = this;
    if (bow) Dispatcher.dispatch(this, bow.available ? 'BOW_ACTIVE' : 'BOW_PATH', bow.templateId);
  }
}
