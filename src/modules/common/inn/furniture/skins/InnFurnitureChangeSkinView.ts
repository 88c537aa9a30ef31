import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import type { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { AbstractPopup } from '@/view';
import type layout from './InnFurnitureChangeSkinView.layout';
import { InnFurnitureChangeSkinViewItem } from './InnFurnitureChangeSkinViewItem';

/** A skin, and the piece that may wear it. */
export interface Dress {
  furniture: Furniture;
  skin: FurnitureSkin;
}

export interface InnFurnitureChangeSkinView extends Named<typeof layout> {}

/** The skins that one piece can wear. */
export class InnFurnitureChangeSkinView extends AbstractPopup {
  /** New when the popup opened: whatever is put on keeps its place. */
  private news: FurnitureSkin[] = [];

  constructor(readonly furniture: Furniture) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { furniture } = this;
    this.listView.itemRender = InnFurnitureChangeSkinViewItem;
    this.news = GameData.innData
      .getSkinListByFurniture(furniture.getTemplate().category)
      .filter((skin) => skin.furnitureMap[furniture.templateId]);
    furniture.onUpdate(this, this.drawList);
    this.drawList();
  }

  /** What is new comes first, then the skin of its level, then those that are sold. */
  private drawList(): void {
    const { furniture } = this;
    const { levelSkin = 0 } = furniture.getLevelTemplate() ?? {};
    const isNew = (skin: FurnitureSkin) => Number(this.news.includes(skin));
    const isSold = (skin: FurnitureSkin) => Number(skin.getTemplate().sellSkin);
    this.listView.array = GameData.innData
      .getSkinListByFurniture(furniture.getTemplate().category)
      .filter((skin) => isSold(skin) || skin.templateId === levelSkin || skin.templateId === furniture.skin)
      .sort((a, b) => isNew(b) - isNew(a) || isSold(a) - isSold(b) || a.templateId - b.templateId)
      .map((skin): Dress => ({ furniture, skin }));
  }
}
