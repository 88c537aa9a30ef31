import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Item } from '@/model/meta/item/Item';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { AbstractPopupMediator } from '@/view';
import { EquipDetailCmd, EquipExploreCmd, type EquipReplaceCmd } from '../../../commands';
import { checkOpen } from '../../features';
import type { EquipReplaceView } from './EquipReplaceView';

/** The size of the cell for which the clip is drawn. */
const CLIP_CELL = 104;

export class EquipReplaceViewMediator extends AbstractPopupMediator<EquipReplaceView, EquipReplaceCmd> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('EQUIP', this, this.equip);
    view.on('SELECT', view, view.onSelectEquip);
    view.pathBtn.on('click', this, this.onPath);
    view.exploreBtn.on('click', this, this.explore);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_SUCC_EFFECT', this.showEquipSuccEffect);
    // The hero's page comes to the front, with what it has to show.
    this.onNotify('EQUIP_EXPLORE_CLOSE', () => this.closeHandler());
    this.onNotify('EQUIP_CHAIN_LEVEL_UP', () => this.closeHandler());
    this.onNotify('EQUIP_VIEW_CLOSE', () => this.closeHandler());
  }

  override onStartAgain(slot: WarriorEquip): void {
    this.view.onSelectEquip(slot);
  }

  private equip(item: Item): void {
    this.getService(EquipService).equip(this.view.selectEquip.warrior.templateId, [item.id]);
  }

  private onPath(): void {
    const { selectEquip } = this.view;
    if (selectEquip.item && checkOpen(FeatureId.EQUIP_FORGE)) EquipDetailCmd.start(selectEquip);
  }

  private explore(): void {
    const { selectEquip } = this.view;
    const piece = GameConfig.getSheetList('equipExplore', 'id')
      .flatMap(({ majorAwardList }) => majorAwardList)
      .find((award) => award.getTemplate()?.category === selectEquip.category.id);
    EquipExploreCmd.start(new EquipExploreContext(EquipExploreContext.ITEM, piece?.id ?? 0, selectEquip));
  }

  private showEquipSuccEffect({ data: category }: Notice<'EQUIP_SUCC_EFFECT'>): void {
    const cell = this.view.cells.find(({ slot }) => slot.category.id === category);
    if (!cell) return;
    const { cellSize } = cell;
    TipsView.showEffect('equip_succ', cell, cellSize / 2, cellSize / 2, { scale: cellSize / CLIP_CELL });
  }
}
