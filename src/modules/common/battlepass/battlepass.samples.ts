import type { Samples } from '../../../../test/sample';
import { BattlePassCmd as open } from '../commands';

export default {
  awards: { open, heavy: true },
  quests: { switches: [['達成任務', '78000010']], open, taps: ['levelAddBtn'] },
  buyLevels: { open, taps: ['levelBuyBtn'] },
  buyHigh: { open, taps: ['buyHighBtn'] },
  top: {
    switches: [
      ['懸賞令經驗增加', '9000'],
      ['買下商品', '50171'],
    ],
    open,
  },
} satisfies Samples;
