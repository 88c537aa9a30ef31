import { GameData } from '@/model/meta/GameData';
import type { FestivalRemoveFloorInfoView } from './FestivalRemoveFloorInfoView';
import { GameInfoViewMediator } from './GameInfoViewMediator';

export class FestivalRemoveFloorInfoViewMediator extends GameInfoViewMediator<FestivalRemoveFloorInfoView> {
  override listNotify(): void {
    super.listNotify();
    const draw = () => this.view.setData(GameData.festivalData.games.removeFloor);
    this.onNotify('FESTIVAL_REMOVE_FLOOR_DATA', draw);
    this.onNotify('FESTIVAL_REMOVE_FLOOR_REFRESH_BTN', draw);
  }

  protected askForData(): void {
    this.festival.getFestivalRemoveFloorData();
  }

  protected openGame(): void {
    this.festival.getFestivalRemoveFloorPoint();
  }

  protected takeAward(): void {
    this.festival.receiveFestivalGameAward();
  }

  protected openRank(): void {
    this.festival.getRemoveFloorRankData();
  }
}
