import { ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper, seal } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { PveData } from '@/model/meta/pve/PveData';
import type { PvePlace } from '@/model/meta/pve/PvePlace';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { PvePlaceSceneViewItem } from './PvePlaceSceneViewItem';
import type layout from './PvePlaceView.layout';
import { PvePlaceViewTab } from './PvePlaceViewTab';

const TAB_SIZE = 144;

export interface PvePlaceView extends Named<typeof layout> {}

/** The places of the world, and the scenes of the chosen one. */
export class PvePlaceView extends AbstractPopup {
  private pveData: PveData | null = null;
  private tabListData = new ButtonTabDataList<PvePlace>([]);

  constructor(public currPlace: PvePlace | null) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.placeList.itemRender = PvePlaceViewTab;
    this.sceneList.itemRender = PvePlaceSceneViewItem;
  }

  setPveData(pveData: PveData | null): void {
    this.pveData = pveData;
    follow(this, pveData, this.createTabList);
    if (pveData) this.createTabList();
  }

  setPlace(place: PvePlace | null): void {
    this.currPlace = place;
    if (place) this.tabListData.selectByData(place);
    this.placeImg.skin = place ? AssetsUtil.getPlaceViewUrl(place.id) : '';
    this.sceneList.array = place?.getScenes() ?? [];
  }

  private createTabList(): void {
    const tabs = this.pveData!.placeList.map((place) =>
      new ButtonTabData(place.getTemplate().name, place)
        .setSkin(skinUrl('rowOwn'), skinUrl('row'), skinGrid('row'))
        .setColors(seal[500], onPaper.text),
    );
    this.tabListData = new ButtonTabDataList(tabs, TAB_SIZE, TAB_SIZE);
    if (this.currPlace) this.tabListData.selectByData(this.currPlace);
    this.placeList.array = tabs;
  }
}
