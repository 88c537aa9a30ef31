import { GameData } from '@/model/meta/GameData';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import type { ClanBattlePointRecordCmd } from '../../commands';
import { BattlePopupMediator } from '../BattlePopupMediator';
import { ClanBattlePointRecordItemView } from './ClanBattlePointRecordItemView';
import type { ClanBattlePointRecordView } from './ClanBattlePointRecordView';

export class ClanBattlePointRecordViewMediator extends BattlePopupMediator<
  ClanBattlePointRecordView,
  ClanBattlePointRecordCmd
> {
  private readonly service = this.getService(ClanBattleService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on(ClanBattlePointRecordItemView.SHOW_RECORD, null, (id: number) => service.loadRecord(id));
    service.getPointRecordList(view.point.id);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_BATTLE_RECORD_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.service.getPointRecordList(this.view.point.id);
  }
}
