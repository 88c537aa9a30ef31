import { RecordCell, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { isSettled } from '@/core/mvc';
import type { Updater } from '@/model/meta/Updater';
import { InnFurnitureItemView } from '../InnFurnitureItemView';
import type { Dress } from './InnFurnitureChangeSkinView';
import type layout from './InnFurnitureChangeSkinViewItem.layout';

export interface InnFurnitureChangeSkinViewItem extends Named<typeof layout> {}

export class InnFurnitureChangeSkinViewItem extends RecordCell<Dress, Dress, 'use'> {
  protected override readonly events = { use: 'E_USE_SKIN' };
  private readonly picture = new InnFurnitureItemView();
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('InnFurnitureChangeSkinViewItem');
    const { stateBox, stamp } = this;
    this.pictureBox.addChild(this.picture);
    stateBox.addChild(stamp).pos(stateBox.width / 2, stateBox.height / 2);
    this.useBtn.clickHandler = () => this.raise('use');
  }

  protected describe(dress: Dress): Dress {
    return dress;
  }

  protected override alsoFollows({ furniture, skin }: Dress): Updater[] {
    return [furniture, skin];
  }

  protected override reset(): void {
    this.stamp.reset();
  }

  protected draw({ furniture, skin }: Dress): void {
    const { name, sellSkin } = skin.getTemplate();
    const isWorn = isSettled(furniture.skin === skin.templateId);
    const note = !sellSkin ? '隨傢俱等級獲得' : skin.active ? '同類傢俱皆可使用' : '到<#o>外觀<#n>頁啟動';
    this.picture.setSkinData(skin);
    this.nameLabel.text = name;
    this.newLabel.visible = !!skin.furnitureMap[furniture.templateId];
    writeIn(this.noteBox, note, { size: 21, color: onPaper.soft });
    this.useBtn.visible = skin.active && !isWorn;
    this.stamp.show(isWorn ? '使用中' : '');
  }
}
