import type { Samples } from '../../../../test/sample';
import { QuestsSeeInfoCmd } from '../commands';

export default {
  entries: { open: QuestsSeeInfoCmd },
  // The news of the quest have gone by then.
  award: { switches: [['完成支線', '1']], open: QuestsSeeInfoCmd, taps: [3000] },
  awardBeyond: { switches: [['完成支線', '1']], open: QuestsSeeInfoCmd, taps: ['rightBtn'] },
  nothing: { open: QuestsSeeInfoCmd, taps: ['chapter3'] },
} satisfies Samples;
