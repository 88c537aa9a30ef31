import { writeIn } from '@/component';
import { List } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { HuntGround } from '@/model/meta/career/HuntGround';
import { GameResource } from '@/utils/GameResource';
import { CareerGroundViewItem } from '../CareerGroundViewItem';
import { PreyItemView_88_80 } from './PreyItemView';

/** A hunting ground with the demons that live there. */
export class HunterGroundViewItem extends CareerGroundViewItem<HuntGround> {
  protected readonly events = { open: 'OPEN_HUNT_GROUND', photo: 'OPEN_HUNT_INFO' };
  private readonly preyList = new List();

  constructor() {
    super();
    const { preyList, kindBox } = this;
    Object.assign(preyList, { itemRender: PreyItemView_88_80, repeatY: 1, spaceX: 13, hScrollBarSkin: '' });
    preyList.size(kindBox.width, kindBox.height);
    kindBox.addChild(preyList);
    // Above the cover of a closed ground: what lives there can be looked at before the way is open.
    this.addChild(this.photoBtn);
  }

  protected draw(ground: HuntGround): void {
    const template = ground.getTemplate();
    const kinds = template.getPreyCategoryTemplateList().map(({ name }) => name);
    this.photoImg.skin = AssetsUtil.getUIBgUrl(`hunt_ground_${template.id}.png`);
    this.nameLabel.text = template.name;
    writeIn(this.levelBox, GameResource.fill('出沒：{0}', kinds.join('、')), { size: 23, on: 'dark' });
    this.preyList.array = template.getPreyTemplateList();
    this.setOpened(ground.isOpened());
    this.mouseEnabled = this.photoBtn.visible = true;
  }
}
