import type { Samples } from '../../../../test/sample';
import { QuestsSeeInfoCmd } from '../commands';

export default {
  entries: { open: QuestsSeeInfoCmd },
  award: { switches: [['完成支線', '1']], open: QuestsSeeInfoCmd },
  awardBeyond: { switches: [['完成支線', '1']], open: QuestsSeeInfoCmd, taps: ['rightBtn'] },
  nothing: { open: QuestsSeeInfoCmd, taps: ['chapter3'] },
} satisfies Samples;
