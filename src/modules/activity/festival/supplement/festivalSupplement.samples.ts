import { Facade } from '@/core/mvc';
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd, FestivalSupplementSendCmd } from '../../commands';

const open = () => FestivalCmd.start(501809);
const perfect = () =>
  Facade.notify('SUPPLEMENT_CONFIRM_SELECT', {
    suppleId: 3,
    mainId: 220100023,
    selectIds: [220200004, 220200002, 220200006],
  });

export default {
  kitchen: { open, taps: [perfect], heavy: true },
  steam: { open, taps: [perfect, 'startBtn', 700] },
  cooked: { open, taps: [perfect, 'startBtn', 3200] },
  ingredients: { open, taps: [perfect, 'E_FISH_CLICK'] },
  fishing: { open, taps: ['counterBox', 1500] },
  album: { open, taps: ['photoBtn'] },
  dishes: { open, taps: ['bagBtn'] },
  sendDishes: { open: () => FestivalSupplementSendCmd.start(201) },
} satisfies Samples;
