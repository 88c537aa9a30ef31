import { cellOf, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { InnData } from '@/model/meta/inn/InnData';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './InnFurnitureListView.layout';
import { InnFurnitureListViewItem } from './InnFurnitureListViewItem';

export const GUIDE_BUY = 13104;

/** What can be bought comes first, then what the player has, then what the inn's level still holds back. */
const rankOf = (furniture: Furniture) =>
  furniture.level > 0 ? 1 : furniture.checkUnLock() === Furniture.UNLOCK_LEVEL_LOW ? 2 : 0;

export interface InnFurnitureListView extends Named<typeof layout> {}

/** Every piece of furniture that the inn can have. */
export class InnFurnitureListView extends AbstractFullPopup implements GuideClient {
  override createChildren(): void {
    super.createChildren();
    const { listView } = this;
    listView.itemRender = InnFurnitureListViewItem;
    new ListEntrance(listView, 'wave', { limit: 6 });
    // A piece keeps its place, whatever becomes of it meanwhile.
    listView.array = [...GameData.innData.furnitureShowList].sort(
      (a, b) => rankOf(a) - rankOf(b) || a.getTemplate().innLevel - b.getTemplate().innLevel,
    );
  }

  getGuideList(): number[] {
    return [GUIDE_BUY];
  }

  getGuideTarget(): Sprite | null {
    if (GameData.innData.hasFlag(InnData.FLAG_UNLOCKED)) return null;
    const isForSale = (furniture: Furniture) => furniture.hasFlag(Furniture.FLAG_CAN_UNLOCK);
    return cellOf(this.listView, InnFurnitureListViewItem, isForSale)?.actBtn ?? null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
