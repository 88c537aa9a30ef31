import { AwardStrip, dressButton, dressGround, type Events, RecordCell, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type { PveScene } from '@/model/meta/pve/PveScene';
import type layout from './PveHangUpChangeSceneViewItem.layout';

export interface PveHangUpChangeSceneViewItem extends Named<typeof layout> {}

/** A scene to idle in, with what it brings. */
export class PveHangUpChangeSceneViewItem extends RecordCell<PveScene, PveScene, 'change'> {
  protected override readonly events: Events<'change'> = { change: 'CHANGE_BTN_CLICK' };
  private readonly awards = new AwardStrip(70);
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('PveHangUpChangeSceneViewItem');
    const { awardBox, changeBtn } = this;
    awardBox.addChild(this.awards).width = awardBox.width;
    this.addChild(this.stamp).pos(changeBtn.x + changeBtn.width / 2 - 10, changeBtn.y + changeBtn.height / 2);
    changeBtn.clickHandler = () => this.raise('change');
  }

  protected describe(scene: PveScene): PveScene {
    return scene;
  }

  protected override payloadOf({ templateId }: PveScene): number {
    return templateId;
  }

  protected draw(scene: PveScene): void {
    const { id, name, awardList } = scene.getTemplate();
    const isHere = scene === GameData.pveData.currScene;
    dressGround(this.ground, isHere ? 'rowOwn' : 'row');
    this.picture.skin = `map/view/${id}_strip.jpg`;
    this.picture.gray = !scene.isPass();
    this.nameLabel.text = name;
    this.awards.setAwards(AwardItem.generate(awardList));
    this.stamp.show(isHere ? '當前場景' : '');
    const face = scene.isPass()
      ? { label: '切換', dot: !scene.enteredHangUp }
      : { label: '未通關', kind: 'off' as const };
    dressButton(this.changeBtn, isHere ? null : face);
  }
}
