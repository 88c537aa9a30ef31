import { writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FishDetailView.layout';
import { photoOf } from './fisher';

export interface FishDetailView extends Named<typeof layout> {}

/** A fish of the album: what it is, where it lives, and the player's heaviest. */
export class FishDetailView extends AbstractPopup {
  constructor(readonly itemTemplate: ItemTemplate) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.onUpdate();
  }

  onUpdate(): void {
    const { itemTemplate } = this;
    const { target: id, name, color } = itemTemplate;
    const { fishCountInfo, fishWeightInfo, fishGroundList } = GameData.careerData.fisherInfo;
    const grounds = fishGroundList
      .map((ground) => ground.getTemplate())
      .filter(({ fishList }) => fishList.includes(id));
    this.photoImg.skin = photoOf({ id });
    this.frameImg.skin = skinUrl(`cardFrame${qualityIndex(color)}` as SkinName);
    this.nameLabel.text = name;
    this.nameLabel.color = itemTemplate.getHexColorInBright();
    this.descLabel.text = itemTemplate.getDesc();
    const count = fishCountInfo[id] ?? 0;
    const text = GameResource.getResource(
      '累計釣獲：<#g>{0}條<#n>　最大重量：<#g>{1}斤<#n>',
      count,
      fishWeightInfo[id] ?? 0,
    );
    writeIn(this.weightBox, text, { size: 23, align: 'center' });
    writeIn(this.placeBox, `出沒：${grounds.map((ground) => ground.name).join('、')}`, { size: 22, align: 'center' });
  }
}
