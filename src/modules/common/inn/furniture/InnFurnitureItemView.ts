import type { Named } from '@/component/layout';
import { FurnitureSkinTemplate } from '@/conf/inn/FurnitureSkinTemplate';
import { View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Furniture } from '@/model/meta/inn/Furniture';
import type { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import type layout from './InnFurnitureItemView.layout';

const DIMMED = 0.45;
const PICTURE = { width: 420, height: 308 };
const ABOVE = 30;

export interface InnFurnitureItemView extends Named<typeof layout> {}

/** A piece of furniture, or one of its skins, in a corner of the room. What the player lacks is behind a lock. */
export class InnFurnitureItemView extends View {
  constructor(width = 322, height = 250) {
    super();
    this.createView('InnFurnitureItemView');
    this.size(width, height);
    this.picture.size(((height - ABOVE) * PICTURE.width) / PICTURE.height, height - ABOVE);
  }

  /** Whatever it wears in the room, here it has its first skin. */
  setData({ templateId, level }: Furniture): void {
    this.show(FurnitureSkinTemplate.getFurnitureSkinTemplate(templateId, 1)?.id ?? 0, level > 0);
    this.picture.alpha = level > 0 ? 1 : DIMMED;
  }

  setSkinData({ templateId, active }: FurnitureSkin): void {
    this.show(templateId, active);
    // A skin that is for sale wants to be seen.
    Object.assign(this.lockView, { centerX: Number.NaN, centerY: Number.NaN, right: 16, top: 16 });
  }

  private show(skin: number, isOwned: boolean): void {
    this.picture.skin = AssetsUtil.getInnfurnitureSkinUrl(skin);
    this.lockView.visible = !isOwned;
  }
}
