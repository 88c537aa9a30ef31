import { Facade } from '@/core/mvc';
import type { Samples } from '../../../../../test/sample';
import { enterScene, sceneOf, tapFigure } from '../../../../../test/sluice';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501812);
const shrimp = () => Facade.notify('DUMPLING_CONFIRM_SELECT', { fastId: 0, meatId: 102, vegeId: 202, cookType: 301 });
const allow = { leftBehind: 'the scene that was entered stays' };
const LAMP_SELLER = 10040001;

export default {
  dumplings: { open, taps: [shrimp] },
  made: { open, taps: [shrimp, 'startBtn', 3200] },
  fillings: { open, taps: [shrimp, 'E_DUMPLING_CLICK'] },
  foodBox: { open, taps: ['bagBtn'] },
  market: {
    from: 'scene',
    open: (game) => enterScene(game, 1004),
    allow,
  },
  guest: {
    from: 'scene',
    open: (game) => enterScene(game, 1004),
    taps: [
      (game) => sceneOf(game).standParty({ x: 520, y: 1000 }),
      (game) => tapFigure(game, LAMP_SELLER),
      ...['贈送餃子', '白菜餃子'],
    ],
    allow,
  },
} satisfies Samples;
