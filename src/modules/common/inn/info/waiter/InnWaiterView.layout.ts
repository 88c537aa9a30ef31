/*
 * Sets a page 720 wide: the room's picture with the staff's places above, and a paper at the foot
 * with the filter row and a list of five to a row. The places' box has no height, as its figures
 * stand upwards from its line.
 */
import { iconButton, node } from '@/component/layout';
import { FOOT, paperBox } from '../../layoutParts';

/**
 * Picture and places are measured from the paper's height: the picture reaches 54 under its upper
 * edge, and the places stand 90 above it.
 */
const PAPER = 470;

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/inn_staff_bg.jpg', x: 0, bottom: FOOT + PAPER - 40, width: 720, height: 960 }),
  node('Box', { var: 'waiterList', x: 0, bottom: FOOT + PAPER + 104, width: 720, height: 0 }),
  iconButton('rule', { var: 'ruleBtn', right: 24, top: 16 }),
  paperBox(PAPER, [
    node('Box', { var: 'elementBox', x: 24, y: 26, width: 644, height: 54 }),
    node('List', {
      var: 'warriorList',
      x: 24,
      y: 92,
      width: 644,
      height: 356,
      repeatX: 5,
      spaceX: 26,
      spaceY: 14,
      vScrollBarSkin: '',
      margin: '6,6,8,6',
    }),
  ]),
]);
