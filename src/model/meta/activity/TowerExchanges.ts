import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { TowerExchange } from './TowerExchange';

/** How often each exchange of tower vouchers was made, and of which the player is reminded. */
export class TowerExchanges extends Updater {
  towerExchangeTimes: Record<number, number> = {};
  towerExchangeReminds: number[] = [];
  towerExchangeList: TowerExchange[] = [];
  towerExchangeMap: Record<number, TowerExchange> = {};

  initTowerExchangeList(): void {
    this.towerExchangeList = GameConfig.getSheetList('towerExchange', 'id').map(({ id }) =>
      Object.assign(new TowerExchange(id), {
        exchangeTimes: this.towerExchangeTimes[id] ?? 0,
        remind: this.towerExchangeReminds.includes(id),
      }),
    );
    this.towerExchangeMap = Object.fromEntries(
      this.towerExchangeList.map((exchange) => [exchange.templateId, exchange]),
    );
  }
}
