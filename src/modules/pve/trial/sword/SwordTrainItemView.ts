import { AwardCell, dressButton, ListCell, RoleView, Stamp } from '@/component';
import { dressGround } from '@/component/control/dress';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { SwordTrainTemplate } from '@/conf/trial/SwordTrainTemplate';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Sword } from '@/model/meta/trial/Sword';
import { GameResource } from '@/utils/GameResource';
import type layout from './SwordTrainItemView.layout';

const FIGURE = { x: 100, y: 188, scale: 0.8 };

export interface SwordTrainItemView extends Named<typeof layout> {}

/** A stage, with whoever leads its last wave. Its button raises "SELECT_POINT" with the stage's id. */
export class SwordTrainItemView extends ListCell<Sword> {
  private readonly figure = new RoleView();
  private readonly award = new AwardCell();
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('SwordTrainItemView');
    const { figure } = this;
    figure.showName = figure.mouseEnabled = false;
    this.sceneBox.addChild(figure).pos(FIGURE.x, FIGURE.y).scale(FIGURE.scale);
    this.awardBox.addChild(this.award);
    this.stampBox.addChild(this.stamp);
    this.attackBtn.on('click', this, () => Dispatcher.dispatch(this, 'SELECT_POINT', this.dataSource?.templateId));
  }

  protected draw(sword: Sword): void {
    const stage = sword.getTemplate();
    const isCurrent = sword.hasFlag(Sword.FLAG_CURRENT);
    const isTooHigh = stage.level > GameData.profile.level;
    dressGround(this.ground, isCurrent ? 'rowOwn' : 'row');
    this.sceneImg.skin = AssetsUtil.getUIBgUrl(`sword_stage_${stage.type}.png`);
    this.sceneBox.gray = !sword.unlock;
    this.drawLeader(stage);
    this.nameLabel.text = stage.name;
    this.wavesLabel.text = GameResource.fill('{0}級　連戰{1}波', stage.level, stage.pointList.length);
    this.award.dataSource = stage.getAward();
    this.stamp.show(sword.pass ? '已通關' : '');
    const dot = isCurrent && GameData.swordData.getAttempts(stage.type) > 0;
    dressButton(
      this.attackBtn,
      sword.unlock ? { label: '挑戰', kind: isCurrent ? 'primary' : 'secondary', dot } : null,
    );
    this.lockBox.visible = !sword.unlock;
    this.lockLabel.text = isTooHigh ? GameResource.fill('{0}級開啟', stage.level) : '通關上一關開啟';
  }

  private drawLeader({ pointList }: SwordTrainTemplate): void {
    const leader = GameConfig.getPvePointTemplate(pointList.at(-1) ?? 0)?.warriors[0] ?? 0;
    const bodyAssets = GameConfig.getPveWarriorTemplate(leader)?.getUnitTemplate()?.assets;
    this.figure.setData(bodyAssets ? Object.assign(new RoleData(), { bodyAssets }) : null, true);
  }
}
