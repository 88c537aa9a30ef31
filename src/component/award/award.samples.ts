import { AwardResultView } from '@/core/ui';
import type { Samples } from '../../../test/sample';
import { goods } from '../../../world/features/fight/fightSamples';

export default {
  few: { open: () => AwardResultView.alert({ awardList: goods(2) }) },
  many: { open: () => AwardResultView.alert({ awardList: goods(14) }), taps: [3000] },
} satisfies Samples;
