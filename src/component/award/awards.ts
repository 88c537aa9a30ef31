import { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { type AwardResult, type Goods, GuideView, LoadingView } from '@/core/ui';
import type { Callback } from '@/engine';
import { afterBanner, isEngaged } from '@/model/service/common/quests/stage';
import { dialogLayer } from '../dialog/dialogLayer';
import { runSafely } from '../dialog/runSafely';
import { AwardResultView } from './AwardResultView';
import { AwardResultViewMediator } from './AwardResultViewMediator';

declare module '@/core/mvc' {
  interface Notifications {
    CLOSE_AWARD_VIEW: undefined;
  }
}

/** Runs each callback once, also one that was handed over twice, and tells that the awards have been seen. */
function endAwards(callbacks: Callback[]): void {
  for (const callback of new Set(callbacks)) runSafely(callback);
  Facade.notify('CLOSE_AWARD_VIEW');
  GuideView.check();
}

type Order = ((a: AwardItem, b: AwardItem) => number) | null;

function show(result: AwardResult, order: Order, closed?: Callback): void {
  const known = AwardItem.generate(result.awardList).filter((award) => award.num > 0 && award.getTemplate());
  const awards = result.notMerge ? known : AwardItem.mergeAwardItemList(known);
  if (order) awards.sort(order);
  const callbacks = [result.yes, closed];
  if (!awards.length) {
    endAwards(callbacks);
    return;
  }
  const open = () => {
    LoadingView.hide();
    const view = dialogLayer().addChild(new AwardResultView(result, awards));
    Facade.registerMediator(new AwardResultViewMediator(view, () => endAwards(callbacks)));
  };
  // A late answer covers no talk and no fight, unless these go on with its end.
  if (isEngaged() && !callbacks.some(Boolean)) afterBanner(result, open);
  else open();
}

/** What the player has just got, the best first. */
export const awards = {
  alert: (result: AwardResult, closed?: Callback) =>
    show(result, result.sortMethod ?? AwardItem.sortCommonAwardItem, closed),
  confirm: (result: AwardResult) => awards.alert(result),
  isShown: () => Facade.hasMediator(AwardResultViewMediator),
};

/** The same, as the list is. */
export const orderedAwards = {
  alert: (awardList: Goods[], closed?: Callback) => show({ awardList, notMerge: true }, null, closed),
};
