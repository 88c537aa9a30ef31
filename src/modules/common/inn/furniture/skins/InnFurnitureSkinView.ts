import { ListEntrance, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { AbstractFullPopup } from '@/view';
import type layout from './InnFurnitureSkinView.layout';
import { InnFurnitureSkinViewItem } from './InnFurnitureSkinViewItem';
import { InnFurnitureTab } from './InnFurnitureTab';

const SCROLL_MS = 500;
/** So many tabs show at the left of the chosen one. */
const TABS_BEFORE = 2;

export interface InnFurnitureSkinView extends Named<typeof layout> {}

/** The skins that are sold, one kind of furniture after the other. */
export class InnFurnitureSkinView extends AbstractFullPopup {
  /** One piece for each kind that has such skins. */
  readonly tabList = findTabs();
  private entrance!: ListEntrance;
  private current: Furniture | null = null;

  /** The piece of the current tab. */
  get currentId(): number {
    return this.current?.templateId ?? 0;
  }

  /** The first kind with a skin that could be activated, or else the first. */
  get firstTab(): Furniture | null {
    return this.tabList.find((one) => one.hasFlag(Furniture.FLAG_SKIN_TO_ACTIVATE)) ?? this.tabList[0] ?? null;
  }

  override createChildren(): void {
    super.createChildren();
    const { tabStrip, listView, tabList } = this;
    listView.itemRender = InnFurnitureSkinViewItem;
    this.entrance = new ListEntrance(listView, 'rise');
    tabStrip.itemRender = InnFurnitureTab;
    tabStrip.array = tabList;
    tabStrip.width = Math.min(tabStrip.width, tabList.length * tabStrip.cellWidth - tabStrip.spaceX);
    tabStrip.hScrollBar?.on('change', this, this.checkEnds);
    for (const tab of tabList) tab.onFlagChange(this, this.checkEnds);
    this.checkEnds();
  }

  override destroy(destroyChildren?: boolean): void {
    for (const tab of this.tabList) tab.removeFlag(Furniture.FLAG_SELECTED);
    super.destroy(destroyChildren);
  }

  /** Opens the tab, and shows the skin that its piece wears. */
  selectTab(furniture: Furniture): void {
    for (const tab of this.tabList) tab.setFlag(Furniture.FLAG_SELECTED, tab === furniture);
    this.showSkins(furniture);
    this.moveTab(furniture);
  }

  showSkins(furniture: Furniture): void {
    const skins = GameData.innData
      .getSkinListByFurniture(furniture.getTemplate().category)
      .filter((skin) => skin.getTemplate().sellSkin);
    this.current = furniture;
    this.entrance.replay();
    this.listView.array = skins;
    this.listView.scrollTo(
      Math.max(
        0,
        skins.findIndex(({ templateId }) => templateId === furniture.skin),
      ),
    );
  }

  /** Moves the strip until the tab shows among its neighbours. */
  moveTab(furniture: Furniture): void {
    const { tabStrip, tabList } = this;
    const index = tabList.indexOf(furniture);
    tabStrip.hScrollBar?.tweenTo(Math.max(0, index - TABS_BEFORE) * tabStrip.cellWidth, SCROLL_MS);
    this.leftBtn.disabled = !this.neighbour(-1);
    this.rightBtn.disabled = !this.neighbour(1);
  }

  /** The tab before the current one, or after it. */
  neighbour(step: 1 | -1): Furniture | null {
    return this.tabList[this.tabList.findIndex(({ templateId }) => templateId === this.currentId) + step] ?? null;
  }

  /** What lies beyond the ends of the strip has its red dot there. */
  private checkEnds(): void {
    const { tabStrip, tabList } = this;
    const scroll = tabStrip.hScrollBar?.value ?? 0;
    const first = Math.floor(scroll / tabStrip.cellWidth);
    const last = Math.floor((scroll + tabStrip.width) / tabStrip.cellWidth);
    const isDue = (furniture: Furniture) => furniture.hasFlag(Furniture.FLAG_SKIN_TO_ACTIVATE);
    showRedDot(this.leftBtn, tabList.slice(0, first).some(isDue));
    showRedDot(this.rightBtn, tabList.slice(last + 1).some(isDue));
  }
}

/** The pieces that the player has come first, and the first one of each kind stands for it. */
function findTabs(): Furniture[] {
  const { innData } = GameData;
  const sells = (category: number) =>
    innData.getSkinListByFurniture(category).some((skin) => skin.getTemplate().sellSkin);
  const kinds = new Map<number, Furniture>();
  const sorted = [...innData.furnitureShowList].sort(
    (a, b) => Number(b.level > 0) - Number(a.level > 0) || a.templateId - b.templateId,
  );
  for (const furniture of sorted) {
    const { category } = furniture.getTemplate();
    if (!kinds.has(category) && sells(category)) kinds.set(category, furniture);
  }
  return [...kinds.values()];
}
