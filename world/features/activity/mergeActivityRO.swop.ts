import { mergeSwopRules } from '@/model/meta/activity/swopRules';
import { remote } from '../../game/remote';
import { swopEvent } from './swop';

/** The blessings of merged servers. One is missing, and of another there is enough to swap. */
export default remote(
  swopEvent(mergeSwopRules, {
    saved: { own: 'mergeSwopWish', market: 'helpMergeSwop' },
    mine: [3, 1, 0, 1, 1],
    asks: '別人求合服賜福',
    answers: '別人回應合服賜福',
    helpId: 'mergeSwopHelpId',
    record: ({ wishes, clearTime, boxTime, askTime, taken }, helps) => ({
      todayMergeSwopWordCount: wishes,
      mergeSwopWordClearTime: clearTime,
      mergeSwopGiftReceiveTime: boxTime,
      mergeSwopAwardMap: taken,
      lastHelpMergeSwopTime: askTime,
      mergeSwopHelpRecordList: helps,
    }),
  }),
);
