import { GameData } from '@/model/meta/GameData';
import { AirWarCmd } from '@/modules/pve/commands';
import type { FestivalAirWarView } from './FestivalAirWarView';
import { GameInfoViewMediator } from './GameInfoViewMediator';

export class FestivalAirWarViewMediator extends GameInfoViewMediator<FestivalAirWarView> {
  override onRegister(): void {
    super.onRegister();
    this.view.setData(GameData.festivalData.games.getAirWar);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_AIR_WAR_DATA', () => this.view.draw());
  }

  protected askForData(): void {
    this.festival.getFestivalAirWarData();
  }

  /** Where to, the server has to tell first. */
  protected openGame(): void {
    const { airWarPointId } = this.view.airWar;
    if (airWarPointId) AirWarCmd.start(airWarPointId);
    else this.askForData();
  }

  protected takeAward(): void {
    this.festival.receiveFestivalAirWarGameAward();
  }

  protected openRank(): void {
    this.festival.getAirWarRankData();
  }
}
