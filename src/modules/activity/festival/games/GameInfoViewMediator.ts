import { GameData } from '@/model/meta/GameData';
import { FestivalGameService } from '@/model/service/activity/festival/FestivalGameService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { GameInfoView } from './GameInfoView';

/** The button gives the day's award when that is due, and begins a game at any other time. */
export abstract class GameInfoViewMediator<V extends GameInfoView> extends ActivityScreenMediator<V> {
  protected readonly festival = this.getService(FestivalGameService);

  protected override get activity() {
    return GameData.activityData.getActivity(this.view.activityId);
  }

  override onRegister(): void {
    const { view } = this;
    this.askForData();
    view.gameBtn.on('click', this, () => (view.isDue ? this.takeAward() : this.openGame()));
    view.rankBtn.on('click', this, this.openRank);
    // A new day brings a new award.
    GameData.featureData.getFeature(view.featureId).onUpdate(view, view.drawButtonLabel);
    super.onRegister();
  }

  override onStartAgain(): void {
    this.askForData();
  }

  override onReconnected(): void {
    this.askForData();
  }

  protected abstract askForData(): void;
  protected abstract openGame(): void;
  protected abstract takeAward(): void;
  protected abstract openRank(): void;
}
