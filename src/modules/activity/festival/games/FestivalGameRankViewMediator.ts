import { AbstractFullTabPopupMediator } from '@/component';
import type { FestivalGameRankView } from './FestivalGameRankView';

/** The hall waits below it. It goes with its game. */
export class FestivalGameRankViewMediator extends AbstractFullTabPopupMediator<FestivalGameRankView> {
  override readonly isFullPopup = false;
  override hideRes = true;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data }) => {
      if (data.id === this.view.rank.activityId) this.removeMediator(this);
    });
  }
}
