import { board, iconButton, node } from '@/component/layout';
import { filling, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/gu_nest_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'infoView', ...filling }),
  node('Box', { left: 20, right: 20, top: HEAD + 12, height: 62 }, [
    board({ x: 0, y: 0, width: 350, height: 62 }),
    node('Box', { var: 'cdBox', x: 24, y: 15 }),
    iconButton('plus', { var: 'addCountBtn', x: 288, y: 9, width: 44, height: 44 }),
    iconButton('rule', { var: 'ruleBtn', right: 0, y: 2 }),
  ]),
]);
