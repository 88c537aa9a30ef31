import type { ButtonTabData } from '@/component';
import type { EquipExploreGroupTemplate } from '@/conf/gear/gear';
import { GuideView } from '@/core/ui';
import type { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import { ExploreService } from '@/model/service/common/gear/ExploreService';
import { AbstractFullPopupMediator } from '@/view';
import { type EquipExploreCmd, EquipExploreResultBuyCmd } from '../../../commands';
import type { EquipExploreView } from './EquipExploreView';
import type { Aim } from './EquipExploreViewItem';
import { costOf, staminaCounter } from './stamina';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has found what he came for, and goes back to his hero. */
    EQUIP_EXPLORE_CLOSE: undefined;
  }
}

export class EquipExploreViewMediator extends AbstractFullPopupMediator<EquipExploreView, EquipExploreCmd> {
  override hideRes = true;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setContext();
    view.on('TAB_SELECTED', this, this.onTab);
    view.on('EXPLORE', this, ({ aim }: { aim: Aim }) => this.explore(1, aim));
    view.on('EXPLORE_TEN', this, ({ aim }: { aim: Aim }) => this.explore(10, aim));
    view.addBtn.on('click', this, () => EquipExploreResultBuyCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_EXPLORE_CLOSE', () => this.closeHandler());
    this.onNotify('EQUIP_EXPLORE_RESULT_CHANGE', () => this.view.stopPointing());
    this.onNotify('EQUIP_EXPLORE_RESULT_CLOSE', () => GuideView.check());
  }

  override onStartAgain(context?: EquipExploreContext): void {
    this.view.setContext(context);
  }

  private onTab({ data: group }: ButtonTabData<EquipExploreGroupTemplate>): void {
    if (group === this.view.group) return;
    this.view.onSelectGroup(group.id);
    GuideView.check();
  }

  private explore(count: number, aim: Aim): void {
    if (staminaCounter().getValue() < costOf(count)) EquipExploreResultBuyCmd.start();
    else this.getService(ExploreService).equipExplore(count, ...aim);
  }
}
