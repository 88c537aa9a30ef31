import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { MazeLevelService } from '@/model/service/pve/maze/MazeLevelService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { MazeCureView } from './MazeCureView';

const PROPS = 82;

export class MazeCureViewMediator extends AbstractPopupMediator<MazeCureView> {
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.mazeData);
    view.on('CURE', this, this.onCure);
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  private onCure(count: number): void {
    const { warrior, cureItem } = this.view;
    if (!warrior || !cureItem) return;
    const held = GameData.itemData.getItemPack(PROPS).getItemByTemplateId(cureItem.templateId);
    if (!warrior.alive) TipsView.showAlert('當前夥伴已陣亡');
    else if (warrior.hp >= warrior.totalHp) TipsView.showAlert('當前夥伴不需要治療');
    else if (!held) TipsView.showAlert(GameResource.fill('{0}不足', cureItem.getTemplate().name));
    else this.getService(MazeLevelService).cure(warrior.templateId, held.id, count);
  }
}
