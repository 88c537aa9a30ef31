import { NumSelectView, PickGrid } from '@/component';
import type { Named } from '@/component/layout';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import { dishes } from './FestivalSupplementBagView';
import type layout from './FestivalSupplementSendView.layout';

/** The names of dishes are long. */
const COLUMNS = 4;

export interface FestivalSupplementSendView extends Named<typeof layout> {}

/** The player gives dishes of one kind to a partner. */
export class FestivalSupplementSendView extends AbstractPopup {
  private readonly grid = new PickGrid({
    single: true,
    names: true,
    columns: COLUMNS,
    emptyText: '還沒有可贈送的菜肴',
  });
  private readonly selectView = new NumSelectView();

  constructor(readonly warriorId: number) {
    super();
  }

  get selectItem(): Item | null {
    return this.grid.pickedItems[0] ?? null;
  }

  get selectNum(): number {
    return this.selectView.num;
  }

  override createChildren(): void {
    super.createChildren();
    const items = dishes();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawSelect);
    this.numBox.addChild(this.selectView);
    this.grid.setData(items.map((item) => ({ key: item.id, item })));
    if (items.length) this.grid.pick([items[0].id]);
    this.drawSelect();
  }

  /** Another dish begins with one again. */
  private drawSelect(): void {
    const { selectItem } = this;
    this.selectView.visible = !!selectItem;
    this.selectView.init(selectItem?.num ?? 0);
  }
}
