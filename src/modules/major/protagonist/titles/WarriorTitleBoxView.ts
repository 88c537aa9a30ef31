import type { Named } from '@/component/layout';
import { titleText } from '@/component/role/titles';
import { PROPS } from '@/conf/goods';
import { isSettled } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { TitlePlate } from '../TitlePlate';
import type layout from './WarriorTitleBoxView.layout';
import { WarriorTitleBoxViewItem } from './WarriorTitleBoxViewItem';
import { WarriorTitleColorData } from './WarriorTitleColorData';

export interface WarriorTitleBoxView extends Named<typeof layout> {}

/** The colours of titles, and how the worn ones would look in the selected colour. */
export class WarriorTitleBoxView extends AbstractPopup {
  readonly colors = WarriorTitleColorData.all();
  currColor = WarriorTitleColorData.inUse();
  private readonly preview = new TitlePlate();

  override createChildren(): void {
    super.createChildren();
    this.wornBox.addChild(this.preview);
    this.colorList.itemRender = WarriorTitleBoxViewItem;
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.draw);
    this.draw();
  }

  onSelect(id: number): void {
    this.currColor = id;
    this.draw();
  }

  draw(): void {
    const { colors, currColor } = this;
    const isInUse = isSettled(currColor === WarriorTitleColorData.inUse());
    for (const color of colors) color.isSelected = color.template.id === currColor;
    this.colorList.array = [...colors];
    this.preview.show(titleText(GameData.profile.warriorTitle) || '稱號預覽', currColor);
    Object.assign(this.useBtn, { label: isInUse ? '使用中' : '使用', disabled: isInUse });
  }
}
