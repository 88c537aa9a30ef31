import { BagGrid, FilterRow, fillParent } from '@/component';
import { View } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { ElfListViewItem } from './ElfListViewItem';
import { elfColors } from './elfLooks';

const FILTER_ROOM = 64;

/** All spirits under a filter of qualities. A tap on one raises "ITEM_CLICK". */
export class ElfListView extends View {
  readonly colorList = this.addChild(FilterRow.ofQualities(elfColors()));
  readonly elfList: BagGrid;
  private elves: readonly Item[] = [];

  /** `flag`: the one of a spirit's flags that is its red dot here. */
  constructor(flag: number) {
    super();
    const cell = class extends ElfListViewItem {
      constructor() {
        super(flag);
      }
    };
    fillParent(this);
    this.elfList = this.addChild(new BagGrid({ cell }));
    this.elfList.top = FILTER_ROOM;
    this.colorList.x = 14;
    this.colorList.on('E_SELECT', this, () => this.fill(true));
  }

  setData(elves: readonly Item[], selected: Item | null): void {
    const isFirst = !this.elves.length;
    this.elves = elves;
    this.fill(isFirst);
    this.elfList.selected = selected;
  }

  /** Scrolls to the chosen spirit, unless the filter hides it. */
  reveal(): void {
    const { list, selected } = this.elfList;
    const index = list.array.findIndex(({ item }) => item === selected);
    if (index >= 0) list.scrollTo(index);
  }

  private fill(anew: boolean): void {
    this.elfList.setData(
      this.elves.filter(({ template }) => this.colorList.passes(template.color)),
      anew,
    );
  }
}
