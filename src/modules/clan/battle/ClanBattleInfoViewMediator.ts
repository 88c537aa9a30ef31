import type { ClanBattleCity } from '@/model/meta/clan/ClanBattleCity';
import { GameData } from '@/model/meta/GameData';
import { ClanBattleCityCmd, ClanBattleHornCmd, type ClanBattleInfoCmd } from '../commands';
import { BattleGroundMediator } from './BattleGroundMediator';
import type { ClanBattleInfoView } from './ClanBattleInfoView';
import { goWithBattle } from './goWithBattle';

export class ClanBattleInfoViewMediator extends BattleGroundMediator<ClanBattleInfoView, ClanBattleInfoCmd> {
  /** The city that was tapped, until its points are here. */
  private asked: ClanBattleCity | null = null;
  /** The stage has changed during a fight. */
  private isOld = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT_CITY', this, this.askCity);
    view.on('OPEN_BATTLE_HORN', null, () => ClanBattleHornCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    goWithBattle(this);
    this.onNotify('CLAN_BATTLE_OPEN_CITY_INFO', this.openCity);
    for (const change of ['CLAN_BATTLE_REFRESH', 'CLAN_BATTLE_FIGHT_END'] as const) {
      this.onNotify(change, () => this.view.draw());
    }
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.service.activity && this.askAgain());
    this.onNotify('FIGHT_END', () => this.isOld && this.askAgain());
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.askAgain();
  }

  /** The answer may close the battle, and nobody wants that in the middle of a fight. */
  private askAgain(): void {
    this.isOld = !!GameData.fightData.fight;
    if (!this.isOld) this.service.getBattleInfo();
  }

  private askCity(city: ClanBattleCity): void {
    this.asked = city;
    this.service.getCityInfo(city.templateId, city.isMyClan());
  }

  private openCity(): void {
    const { asked } = this;
    this.asked = null;
    if (asked) ClanBattleCityCmd.start(asked);
  }
}
