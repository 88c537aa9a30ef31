import type { Samples } from '../../../../test/sample';
import { FeatureNoticeCmd } from '../commands';

export default {
  news: {
    open: () =>
      FeatureNoticeCmd.start({ ruleType: 0, text: '燈會將至，<#o>霧燈渡口<#n>今夜點燈。', awards: [], endTime: 0 }),
  },
} satisfies Samples;
