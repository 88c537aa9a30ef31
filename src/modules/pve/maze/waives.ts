import { onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';

export const giveUpColor = (left: number): string => (left > 0 ? onPaper.good : onPaper.bad);

/** Asks before a run and all that it has brought are given up, as long as the player is where he can do so. */
export function askToWaive(waive: () => void, until: () => boolean): void {
  if (GameData.profile.getCd(CounterId.MAZE_WAIVES).getValue() <= 0) {
    TipsView.showAlert('今日可放棄次數已用完');
    return;
  }
  const text = '是否確定放棄迷宮？放棄後將損失當前已獲得的戰利品並返還本次的挑戰次數';
  AlertView.confirm(Object.assign(new AlertContext(text, waive, null, 'center'), { closeRunCancel: false, until }));
}
