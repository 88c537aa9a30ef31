import { GameData } from '@/model/meta/GameData';
import { ActivityScreenMediator } from '../../../ActivityScreenMediator';
import type { FestivalMonsterRankDetailCmd } from '../../../commands';
import type { FestivalMonsterRankDetailView } from './FestivalMonsterRankDetailView';

const ACTIVITY = 6019;

export class FestivalMonsterRankDetailViewMediator extends ActivityScreenMediator<
  FestivalMonsterRankDetailView,
  FestivalMonsterRankDetailCmd
> {
  protected get activity() {
    return GameData.activityData.getActivity(ACTIVITY);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.setData(GameData.profile.festivalData);
  }
}
