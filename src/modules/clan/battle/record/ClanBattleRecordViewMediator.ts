import { GameData } from '@/model/meta/GameData';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import type { ClanBattleRecordCmd } from '../../commands';
import { BattlePopupMediator } from '../BattlePopupMediator';
import { ClanBattleClanRecordItemView } from './ClanBattleClanRecordItemView';
import type { ClanBattleRecordView } from './ClanBattleRecordView';

export class ClanBattleRecordViewMediator extends BattlePopupMediator<ClanBattleRecordView, ClanBattleRecordCmd> {
  private readonly service = this.getService(ClanBattleService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on('REFRESH_SELECTED', view, view.selectGroup);
    view.on(ClanBattleClanRecordItemView.SHOW_CLAN_RECORD, null, (id: number) => service.loadRecord(id));
    service.getClanRecordInfo();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_BATTLE_RECORD_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.service.getClanRecordInfo();
  }
}
