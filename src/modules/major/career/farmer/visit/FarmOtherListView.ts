import { ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import { type PointerEvt, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type layout from './FarmOtherListView.layout';
import { FarmOtherListViewItem } from './FarmOtherListViewItem';

/** Above the tabs of the frame. */
const FOOT = 112;

type Group = 'otherFarmList' | 'areaOtherFarmList';

export interface FarmOtherListView extends Named<typeof layout> {}

/** Whose farms can be visited, at the foot of the farm: those of this server, and those of others. */
export class FarmOtherListView extends View {
  private readonly tabs = new ButtonTabDataList<Group>([
    new ButtonTabData<Group>('本服', 'otherFarmList'),
    new ButtonTabData<Group>('跨服', 'areaOtherFarmList'),
  ]);

  constructor() {
    super();
    this.createView('FarmOtherListView');
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.farmList.itemRender = FarmOtherListViewItem;
    this.bottom = FOOT;
    this.on('click', this, (event: PointerEvt) => event.stopPropagation());
    this.onSelectGroup('areaOtherFarmList');
  }

  onSelectGroup(group: Group): void {
    this.tabs.selectByData(group);
    this.updateList();
    this.farmList.scrollTo(0);
  }

  updateList(): void {
    const group = this.tabs.selected?.data ?? 'areaOtherFarmList';
    this.farmList.array = [...GameData.careerData.farmerInfo[group]];
  }
}
