import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Clan } from '@/model/meta/clan/Clan';
import { GameData } from '@/model/meta/GameData';
import { ClanEntryService } from '@/model/service/common/clan/ClanEntryService';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { AbstractFullPopupMediator } from '@/view';
import { ClanCreateCmd } from '../commands';
import type { ClanListView } from './ClanListView';

export class ClanListViewMediator extends AbstractFullPopupMediator<ClanListView> {
  private readonly service = this.getService(ClanEntryService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on('APPLY_BTN_CLICK', this, ({ id }: Clan) => service.applyJoin(id));
    view.on('WITHDRAW_BTN_CLICK', this, ({ id }: Clan) => service.cancelApply(id));
    view.createBtn.on('click', this, this.create);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_APPLY_JOIN', this.onApproved);
  }

  /** The list anew, or the clan that the player has come into while the line was down. */
  override onReconnected(): void {
    this.notify('OPEN_CLAN');
  }

  override closeHandler(): void {
    this.getService(ClanService).extListRoom();
    super.closeHandler();
  }

  private create(): void {
    if (GameData.clanData.clan) TipsView.showAlert('您已擁有仙盟');
    else ClanCreateCmd.start();
  }

  private onApproved({ data: clanId }: Notice<'CLAN_APPLY_JOIN'>): void {
    this.service.tellClanApproved(clanId);
    this.closeHandler();
  }
}
