import { board, button, gold, iconButton, node, onDark, title } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

const slot = <const Var extends string>(name: Var, x: number) =>
  node('Box', { var: name, x, y: 0, width: 104, height: 104 });

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { var: 'hallView', skin: 'ui/bg/gu_hall_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Sprite', { var: 'furnaceBox', x: 360 }),
  node('Box', { left: 20, right: 20, top: HEAD + 12, height: 118 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: '融煉機率', color: gold[100], fontSize: 26, x: 28, y: 12, height: 44 }),
    node('Sprite', { var: 'rateBox', x: 158, y: 12 }),
    node('Box', { var: 'typeBox', x: 28, y: 64, width: 560, height: 40 }),
    iconButton('rule', { var: 'rateTipBtn', x: 520, y: 62, width: 42, height: 42 }),
    iconButton('rule', { var: 'ruleBtn', x: 608, y: 30 }),
  ]),
  node('Box', { x: 0, width: 720, bottom: FOOT, height: 316 }, [
    title({ text: '投入靈蠱', color: gold[100], fontSize: 28, centerX: 0, y: 0, height: 40 }),
    node('Box', { var: 'slotBox', x: 148, y: 48, width: 424, height: 104 }, [
      slot('first', 0),
      slot('second', 160),
      slot('third', 320),
    ]),
    title({
      text: '添加的靈蠱品質越高，融煉生成高品質靈蠱機率越高',
      color: onDark.warn,
      fontSize: 21,
      centerX: 0,
      y: 164,
      height: 34,
    }),
    button({ var: 'fastAddBtn', kind: 'secondary', label: '一鍵添加', x: 24, y: 216 }),
    button({ var: 'startBtn', label: '開始融煉', pays: true, x: 250, y: 216 }),
    button({ var: 'mergeAllBtn', kind: 'secondary', label: '一鍵融煉', x: 476, y: 216 }),
  ]),
]);
