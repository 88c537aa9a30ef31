import { TipsView } from '@/core/ui';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

/** True when the moment has come; else the player reads how many seconds are left. */
export function checkWait(due: number, refusal: string): boolean {
  const rest = due - DateUtil.now();
  if (rest > 0) TipsView.showAlert(GameResource.fill(refusal, Math.ceil(rest / 1000)));
  return rest <= 0;
}
