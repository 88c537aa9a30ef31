import type { Named } from '@/component/layout';
import type { PveData } from '@/model/meta/pve/PveData';
import { AbstractPopup } from '@/view';
import type layout from './PveHangUpChangeSceneView.layout';
import { PveHangUpChangeSceneViewItem } from './PveHangUpChangeSceneViewItem';

export interface PveHangUpChangeSceneView extends Named<typeof layout> {}

/** The scenes to idle in. */
export class PveHangUpChangeSceneView extends AbstractPopup {
  setData(pveData: PveData): void {
    const { itemList } = this;
    const scenes = pveData.pveHangUpList;
    itemList.itemRender = PveHangUpChangeSceneViewItem;
    itemList.array = scenes;
    itemList.scrollTo(Math.max(0, scenes.indexOf(pveData.getMaxHangUpScene()!) - 1));
  }
}
