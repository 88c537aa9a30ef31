import { TipsView } from '@/core/ui';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { GameData } from '@/model/meta/GameData';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { AbstractPopupMediator } from '@/view';
import type { ClanGuardBagView } from './ClanGuardBagView';

declare module '@/core/mvc' {
  interface Notifications {
    /** A beast comes into the garden, from its cell. */
    CLAN_GUARD_FLY: { guard: ClanGuard; from: { x: number; y: number } };
  }
}

export class ClanGuardBagViewMediator extends AbstractPopupMediator<ClanGuardBagView> {
  private readonly service = this.getService(ClanGuardService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.guardList.on('E_CLICK', this, this.onGuard);
    view.saveBtn.on('click', this, () => this.service.saveGuardShow());
  }

  override listNotify(): void {
    super.listNotify();
    for (const change of ['CLAN_GUARD_SHOW_SUCC', 'CLAN_GUARD_STAR_SUCC', 'CLAN_GUARD_CREATE_SUCC'] as const) {
      this.onNotify(change, () => this.view.fill());
    }
    this.onNotify('CLAN_GUARD_FEED_SUCC', () => this.view.draw());
  }

  /** Beasts may have gone meanwhile. */
  override onReconnected(): void {
    this.view.fill();
  }

  /** The grid has changed the tick already; whoever may not do that sees it come back. */
  private onGuard(guard: ClanGuard, on: boolean): void {
    const { view } = this;
    if (!GameData.clanData.isOfficer) TipsView.showAlert('長老及以上職位可操作');
    else if (this.service.toggleGuardShow(guard) && on) {
      const from = view.getItemCellPoint(guard.id);
      if (from) this.notify('CLAN_GUARD_FLY', { guard, from });
    }
    view.fill();
  }
}
