import { button, gold, iconButton, node, title } from '@/component/layout';
import { FOOT, HEAD, paperBox } from '../../layoutParts';

const PAPER = 208;

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/inn_star_bg.jpg', x: 0, bottom: FOOT, width: 720, height: 1410 }),
  // Their own points: where the house stands, and the upper left corner of the chart.
  node('Box', { var: 'houseBox', x: 360, bottom: FOOT + PAPER + 30, width: 0, height: 0 }),
  node('Box', { var: 'chartBox', x: 0, top: HEAD, width: 720, height: 500 }, [
    node('Box', { var: 'captionBox', x: 40, y: 52, width: 300, height: 76 }),
  ]),
  iconButton('rule', { var: 'ruleBtn', right: 24, top: 16 }),
  paperBox(PAPER, [
    title({ var: 'gradeLabel', fontSize: 32, x: 32, y: 26, height: 46 }),
    node('Box', { var: 'starBox', x: 32, y: 78, width: 0, height: 32 }),
    iconButton('rule', { var: 'advanceTip', x: 300, y: 28, width: 44, height: 44 }),
    node('Box', { var: 'stepBox', x: 32, y: 122, width: 400, height: 36 }),
    node('Box', { var: 'costBox', x: 440, y: 26, width: 220, height: 44 }),
    button({ var: 'stepUpBtn', label: '點亮', pays: 'each', x: 440, y: 84 }),
    button({ var: 'starUpBtn', label: '升星', x: 440, y: 84 }),
    title({ var: 'maxLabel', text: '已滿級', fontSize: 30, color: gold[700], x: 500, y: 80, height: 60 }),
  ]),
]);
