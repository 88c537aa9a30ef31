import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { Facade } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FishCatch } from '@/model/meta/career/FishCatch';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { CareerAwardView } from '../../CareerAwardView';
import { fisherExp } from '../fisherExp';
import { weightText } from '../fishWords';
import type layout from './FishBigAwardAlert.layout';

export interface FishBigAwardAlert extends Named<typeof layout> {}

/** A fish to be proud of: its photo, its weight, and how it adds to the fisher's experience. */
export class FishBigAwardAlert extends CareerAwardView {
  constructor(private readonly caught: FishCatch) {
    super(fisherExp(), { title: '收穫', handler: caught.handler });
  }

  override createChildren(): void {
    super.createChildren();
    const { item, isNew } = this.caught;
    const { target, color, name } = item.getTemplate();
    this.photoImg.skin = AssetsUtil.getFisherUrl(`photo_${target}.png`);
    this.frameImg.skin = skinUrl(`cardFrame${qualityIndex(color)}` as SkinName);
    this.newImg.visible = isNew;
    this.nameLabel.text = name;
    this.nameLabel.color = item.getTemplate().getHexColorInBright();
    this.weightLabel.text = weightText(item);
    this.barBox.addChild(this.expBar);
    const level = GameData.careerData.fisherInfo.getCurrLevelTemp();
    this.expLabel.text = level?.getNextTemplate() ? GameResource.fill('經驗+{0}', level.fishExp) : '';
  }

  protected override showLevelTip(): void {
    super.showLevelTip();
    Facade.notify('FISHER_LEVEL_UP');
  }
}
