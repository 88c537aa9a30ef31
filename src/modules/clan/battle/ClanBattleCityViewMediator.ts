import { TipsView } from '@/core/ui';
import type { ClanBattlePoint } from '@/model/meta/clan/ClanBattlePoint';
import { GameData } from '@/model/meta/GameData';
import { type ClanBattleCityCmd, ClanBattleHornCmd, ClanBattlePointCmd } from '../commands';
import { BattleGroundMediator } from './BattleGroundMediator';
import type { ClanBattleCityView } from './ClanBattleCityView';
import { ClanBattlePointItemView } from './ClanBattlePointItemView';
import { goWithBattle } from './goWithBattle';

export class ClanBattleCityViewMediator extends BattleGroundMediator<ClanBattleCityView, ClanBattleCityCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on(ClanBattlePointItemView.SELECT_POINT, this, this.askPoint);
    view.on('OPEN_BATTLE_HORN', null, () => ClanBattleHornCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    goWithBattle(this);
    this.onNotify('CLAN_BATTLE_OPEN_CITY_INFO', () => this.view.drawCityInfo());
    this.onNotify('CLAN_BATTLE_FIGHT_END', () => this.view.drawCityInfo());
    this.onNotify('CLAN_BATTLE_OPEN_POINT_INFO', ({ data }) => ClanBattlePointCmd.start(data));
  }

  override onReconnected(): void {
    const { battleCity: city } = this.view;
    if (GameData.clanData.clan) this.service.getCityInfo(city.templateId, city.isMyClan());
  }

  private askPoint(point: ClanBattlePoint): void {
    if (!point.id) return;
    if (point.isMyClan() || point.unLock()) this.service.getPointInfo(point.templateId, point.isMyClan());
    else TipsView.showAlert('該據點處於保護狀態，請先進攻週邊據點');
  }
}
