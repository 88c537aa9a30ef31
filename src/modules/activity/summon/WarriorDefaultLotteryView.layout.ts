import { gold, ink, label, node, onDark, tab, title, veil } from '@/component/layout';
import { FOOT, poolPage, SHEET } from './layoutParts';

const line = { x: 30, width: SHEET.width - 60 };
const BAR = 700;

export default poolPage(
  '普通召喚',
  [],
  [
    tab({ var: 'commonTab', label: '普通召喚', x: 26, y: -60, width: 164 }),
    tab({ var: 'relationTab', label: '情緣召喚', x: 196, y: -60, width: 164 }),
    node('Box', { var: 'nextAwardSp', ...line, y: 20, height: 46 }),
    node('Box', { var: 'nextLevelSp', ...line, y: 66, height: 30 }),
    node('Box', { var: 'freeSp', x: 76, y: 226, width: 240, height: 28 }),
  ],
  [
    node('Box', { var: 'wishView', x: 22, top: 152, width: 500, height: 90 }, [
      veil({ x: 0, y: 0, width: 500, height: 90 }),
      title({ text: '獎\n池', color: gold[100], x: 20, height: 90 }),
    ]),
    node('Box', { var: 'barBg', right: 10, bottom: FOOT + SHEET.height + 62, width: 104, height: BAR + 30 }, [
      node('Box', { var: 'barBox', x: 0, y: 0, width: 104, height: BAR }),
      label({
        text: '領完後重置',
        fontSize: 19,
        color: onDark.text,
        stroke: 4,
        strokeColor: ink[900],
        centerX: 0,
        y: BAR + 4,
      }),
    ]),
  ],
);
