import { heading, list, node, panel } from '@/component/layout';
import { ROOM } from './room';

const PANEL = 318;
const FOOT = ROOM.bottom + 12;

export default node('View', { width: 720 }, [
  node('Box', { var: 'paperBox', x: 14, width: 692, bottom: FOOT, height: PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL, ridge: true }),
    node('Box', { var: 'expBox', x: 32, y: 50, width: 628, height: 36 }),
    heading({ text: '戰鬥屬性', left: 0, right: 0, y: 104 }),
    node('Button', { var: 'infoBtn', skin: 'ui/custom/button_rule_small.png', x: 612, y: 96, width: 48, height: 48 }),
    list({ var: 'attList', x: 28, y: 152, width: 700, height: 144, repeatX: 3, spaceX: 6, spaceY: 6, scroll: 'none' }),
  ]),
  node('Box', { var: 'roleView', left: 0, right: 0, top: ROOM.top, bottom: FOOT + PANEL }),
  node('Box', { var: 'wornBox', x: 360, top: ROOM.top + 44 }),
  node('Box', { var: 'ownBox', x: 614, top: ROOM.top + 24 }),
  node('Box', { var: 'stackBox', x: 614, bottom: FOOT + PANEL + 16, height: 1 }),
]);
