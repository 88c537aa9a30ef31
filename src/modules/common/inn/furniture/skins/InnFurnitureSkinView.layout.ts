import { iconButton, list, node, panel } from '@/component/layout';
import { FOOT, HEAD } from '../../layoutParts';

const STRIP = { top: HEAD + 16, height: 126 };

export default node('View', { width: 720 }, [
  list({ var: 'tabStrip', centerX: 0, ...STRIP, width: 560, repeatY: 1, spaceX: 6, scroll: 'x' }),
  iconButton('arrow', { var: 'leftBtn', x: 52, top: STRIP.top + 34, scaleX: -1 }),
  iconButton('arrow', { var: 'rightBtn', x: 668, top: STRIP.top + 34 }),
  panel({ left: 14, right: 14, top: STRIP.top + STRIP.height + 10, bottom: FOOT + 14, ridge: true }),
  list({
    var: 'listView',
    left: 24,
    right: 24,
    top: STRIP.top + STRIP.height + 24,
    bottom: FOOT + 26,
    spaceY: 12,
    margin: '4,0,8,0',
  }),
  iconButton('rule', { var: 'ruleBtn', right: 24, top: 16 }),
]);
