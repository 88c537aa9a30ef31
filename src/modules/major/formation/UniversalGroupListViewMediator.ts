import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FormationService } from '@/model/service/common/fight/FormationService';
import { AbstractPopupMediator } from '@/view';
import { UniversalRenameCmd } from '../commands';
import type { UniversalGroupListView } from './UniversalGroupListView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The formation that is to be edited, or copied into the one that is; 0: the line-up. */
    FORMATION_COMPILE: number;
    FORMATION_COPY: number;
  }
}

export class UniversalGroupListViewMediator extends AbstractPopupMediator<UniversalGroupListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_COMPILE', this, (id: number) => this.handOver('FORMATION_COMPILE', id));
    view.on('E_COPY', this, (id: number) => this.handOver('FORMATION_COPY', id));
    view.on('E_RENAME', this, (id: number) => UniversalRenameCmd.start(id));
    view.on('E_EMPLOY', this, this.onEmploy);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FORMATION_EMPLOY_SUCC', ({ data: isAwaited }) => isAwaited && this.onEmployed());
    if (!this.view.context.isFight) return;
    for (const end of ['FIGHT_END', 'FIGHT_ENDED', 'RECONNECTED'] as const)
      this.onNotify(end, () => this.closeHandler());
  }

  private handOver(name: 'FORMATION_COMPILE' | 'FORMATION_COPY', templateId: number): void {
    this.closeHandler();
    this.notify(name, templateId);
  }

  private onEmploy(templateId: number): void {
    const service = this.getService(FormationService);
    const { fight } = GameData.fightData;
    const { isFight, teamIndex } = this.view.context;
    if (!isFight) service.employFormation(templateId);
    else if (fight) service.employFormation(templateId, fight.data.id, teamIndex);
    else this.closeHandler();
  }

  private onEmployed(): void {
    this.closeHandler();
    TipsView.showAlert('使用成功');
  }
}
