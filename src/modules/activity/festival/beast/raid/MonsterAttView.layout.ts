import { board, button, iconButton, node, veil } from '@/component/layout';
import { eventBoard } from '../../festivalPage';

const FOOT = 122;
const BUTTON = 80;

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/festival/raid.jpg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'roleFootImg', x: 360 }),
  eventBoard('妖獸來襲'),
  node('Box', { var: 'itemBox', x: 16, y: 30, width: 176, height: 40 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  node('Sprite', { var: 'plateBox', x: 125, y: 146 }),
  node('Box', { var: 'stageBox', x: 14, bottom: FOOT + BUTTON + 56, width: 692, height: 140 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'stagePanel', x: 14, y: 16, width: 664, height: 114 }),
  ]),
  veil({ x: 150, bottom: FOOT + BUTTON + 8, width: 140, height: 40 }),
  veil({ x: 430, bottom: FOOT + BUTTON + 8, width: 140, height: 40 }),
  node('Box', { var: 'oneCostBox', x: 150, bottom: FOOT + BUTTON + 8, width: 140, height: 40 }),
  node('Box', { var: 'tenCostBox', x: 430, bottom: FOOT + BUTTON + 8, width: 140, height: 40 }),
  button({
    var: 'oneBtn',
    kind: 'secondary',
    label: '討伐1次',
    pays: true,
    x: 100,
    bottom: FOOT,
    width: 240,
    height: BUTTON,
  }),
  button({ var: 'tenBtn', label: '討伐10次', pays: true, x: 380, bottom: FOOT, width: 240, height: BUTTON }),
]);
