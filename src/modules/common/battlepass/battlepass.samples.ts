import { OpenWeaponPassCmd } from '@/modules/activity/commands';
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
  hunt: { open: OpenWeaponPassCmd, heavy: true },
  huntQuests: { open: OpenWeaponPassCmd, taps: ['levelAddBtn'] },
  huntRisen: {
    switches: [['達成任務', '77000310']],
    open: OpenWeaponPassCmd,
    taps: ['levelAddBtn', '領取', 300],
  },
  huntLevels: { open: OpenWeaponPassCmd, taps: ['levelBuyBtn'] },
  huntHigh: { open: OpenWeaponPassCmd, taps: ['buyHighBtn'] },
} satisfies Samples;
