import { type AbstractFullTabPopup, AbstractFullTabPopupMediator } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { ClanBossService } from '@/model/service/common/clan/ClanBossService';
import { closeWithClan } from '../members';

/** Drives a frame over the boss's page. Its lists are asked for once, and again after a reconnect and for a new boss. */
export abstract class ClanBossFrameMediator extends AbstractFullTabPopupMediator<AbstractFullTabPopup> {
  protected readonly service = this.getService(ClanBossService);

  override onRegister(): void {
    super.onRegister();
    this.ask();
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
    this.onNotify('CLAN_BOSS_NEW_INFO', this.onReconnected);
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.ask();
  }

  protected abstract ask(): void;
}
