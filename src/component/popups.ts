import { AlertView, AwardResultOrderView, AwardResultView, installView, LoadingView, TipsView } from '@/core/ui';
import { awards, orderedAwards } from './award/awards';
import { alerts } from './dialog/alerts';
import { LoadingView as Loading } from './loading/LoadingView';
import { tips } from './message/tips';

/** From now on, what the layers below want to show is seen. */
export function installPopups(): void {
  installView(TipsView, tips as typeof TipsView);
  installView(AlertView, alerts);
  installView(AwardResultView, awards);
  installView(AwardResultOrderView, orderedAwards);
  installView(LoadingView, Loading);
}
