import { ButtonTabData } from './ButtonTabData';

/** The tabs of a screen, of which one at a time is selected. */
export class ButtonTabDataList<T = unknown> {
  selected: ButtonTabData<T> | null = null;

  /** `width` and `height`: of the tabs that have no size of their own. */
  constructor(
    readonly itemList: ButtonTabData<T>[],
    readonly width = 0,
    readonly height = 0,
  ) {
    if (width > 0 && height > 0) {
      for (const tab of itemList) if (!tab.hasOwnSize) Object.assign(tab, { width, height });
    }
    this.selected = itemList.find((tab) => tab.isSelected()) ?? null;
  }

  select(tab: ButtonTabData<T> | null): void {
    if (tab === this.selected) return;
    this.selected?.removeFlag(ButtonTabData.FLAG_SELECTED);
    this.selected = tab;
    tab?.addFlag(ButtonTabData.FLAG_SELECTED);
  }

  selectByData(data: T): void {
    this.select(this.getItemByData(data));
  }

  getItemByData(data: T): ButtonTabData<T> | null {
    return this.itemList.find((tab) => tab.data === data) ?? null;
  }
}
