import { GameData } from '@/model/meta/GameData';
import type { FestivalMonsterRankDetailCmd } from '../../../commands';
import { FestivalMonsterMediator } from '../FestivalMonsterMediator';
import type { FestivalMonsterRankDetailView } from './FestivalMonsterRankDetailView';

export class FestivalMonsterRankDetailViewMediator extends FestivalMonsterMediator<
  FestivalMonsterRankDetailView,
  FestivalMonsterRankDetailCmd
> {
  override onRegister(): void {
    super.onRegister();
    this.view.setData(GameData.festivalData.beast);
  }
}
