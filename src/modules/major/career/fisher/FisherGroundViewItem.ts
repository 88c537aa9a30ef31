import { ItemView_88_80, showRedDot, writeIn } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { List } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { CareerGroundViewItem } from '../CareerGroundViewItem';

/** A water with the fish that live there. */
export class FisherGroundViewItem extends CareerGroundViewItem<FishGround> {
  protected readonly events = { open: 'OPEN_FISH_GROUND', photo: 'OPEN_FISH_PHOTO' };
  private readonly fishList = new List();

  constructor() {
    super();
    const { fishList, kindBox } = this;
    Object.assign(fishList, { itemRender: ItemView_88_80, repeatY: 1, spaceX: 13, hScrollBarSkin: '' });
    fishList.size(kindBox.width, kindBox.height);
    kindBox.addChild(fishList);
  }

  protected draw(ground: FishGround): void {
    const { id, name, level } = ground.getTemplate();
    const own = GameData.careerData.getCareerByType(CareerType.FISHER)!.level;
    const photos = ground.fishPhotoList;
    this.photoImg.skin = AssetsUtil.getUIBgUrl(`fish_ground_${id}.png`);
    this.nameLabel.text = name;
    const text = `推薦釣魚等級：${own >= level ? '<#g>' : '<#r>'}{0}級<#n>`;
    writeIn(this.levelBox, GameResource.fill(text, level), { size: 23, on: 'dark' });
    const caught = photos.filter(({ isActive }) => isActive).length;
    const progress = GameResource.fill('圖鑑進度：<#g>{0}/{1}<#n>', caught, photos.length);
    writeIn(this.progressBox, progress, { size: 22, on: 'dark' });
    this.fishList.array = photos.map((photo) => GameConfig.getItemTemplate(photo.getTemplate().itemTemplateId));
    this.setOpened(ground.isOpened());
    showRedDot(this.photoBtn, ground.canActivate());
  }
}
