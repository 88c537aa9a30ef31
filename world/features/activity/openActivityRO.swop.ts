import { openSwopRules } from '@/model/meta/activity/swopRules';
import { remote } from '../../game/remote';
import { swopEvent } from './swop';

/** The blessings of a new server. One is missing, and of another there is enough to swap. */
export default remote(
  swopEvent(openSwopRules, {
    saved: { own: 'openSwopWish', market: 'helpOpenSwop' },
    mine: [3, 1, 1, 1, 0],
    asks: '別人求開服賜福',
    answers: '別人回應開服賜福',
    helpId: 'openSwopHelpId',
    record: ({ wishes, clearTime, boxTime, askTime, taken }, helps) => ({
      todaySwopWordCount: wishes,
      swopWordClearTime: clearTime,
      swopGiftReceiveTime: boxTime,
      openSwopAwardMap: taken,
      lastHelpOpenSwopTime: askTime,
      openSwopHelpRecordList: helps,
    }),
  }),
);
