import { ConsumeView, dressButton, RecordCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { GameResource } from '@/utils/GameResource';
import { InnFurnitureItemView } from '../InnFurnitureItemView';
import type layout from './InnFurnitureSkinViewItem.layout';

export interface InnFurnitureSkinViewItem extends Named<typeof layout> {}

/** A skin that is sold: it waits to be activated, and then to be put on all furniture of its kind. */
export class InnFurnitureSkinViewItem extends RecordCell<FurnitureSkin, FurnitureSkin, 'unlock' | 'use'> {
  protected override readonly events = { unlock: 'E_UN_LOCK', use: 'E_ALL_USE_SKIN' };
  private readonly picture = new InnFurnitureItemView(664, 306);
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap, onPaper.good, true);

  constructor() {
    super();
    this.createView('InnFurnitureSkinViewItem');
    this.pictureBox.addChild(this.picture);
    this.costBox.addChild(this.consumeView).right = 0;
    this.actBtn.clickHandler = () => this.raise(this.dataSource?.active ? 'use' : 'unlock');
  }

  protected describe(skin: FurnitureSkin): FurnitureSkin {
    return skin;
  }

  protected override payloadOf(skin: FurnitureSkin): unknown {
    return skin.active ? skin : skin.templateId;
  }

  protected draw(skin: FurnitureSkin): void {
    const { name, category, levelLimit, consumeItems } = skin.getTemplate();
    const { innData } = GameData;
    const owned = innData.getFtByCategory(category).filter(({ level }) => level > 0);
    const worn = owned.filter((furniture) => furniture.skin === skin.templateId).length;
    const isTooLow = !skin.active && innData.getMaxLevelFt(category) < levelLimit;
    const note = skin.active
      ? GameResource.fill('使用中 {0}/{1}', worn, owned.length)
      : levelLimit > 1
        ? GameResource.fill('需任一同類傢俱達到{0}級', levelLimit)
        : '';
    this.picture.setSkinData(skin);
    this.nameLabel.text = name;
    this.newLabel.visible = skin.hasFlag(FurnitureSkin.FLAG_NEW);
    writeIn(this.noteBox, note, { color: isTooLow ? onPaper.bad : onPaper.soft });
    this.consumeView.setData(skin.active ? [] : consumeItems);
    const dot = skin.hasFlag(FurnitureSkin.FLAG_CAN_ACTIVATE);
    dressButton(
      this.actBtn,
      skin.active ? { label: '全部使用' } : { label: '啟動', kind: isTooLow ? 'off' : 'primary', dot },
    );
  }
}
