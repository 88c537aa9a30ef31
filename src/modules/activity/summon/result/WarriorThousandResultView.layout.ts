import { button, iconButton, node } from '@/component/layout';
import { BUTTONS_Y, resultFrame } from './layoutParts';

const beside = { kind: 'secondary', y: BUTTONS_Y, width: 200 } as const;

export default resultFrame([
  iconButton('close', { var: 'closeBtn', x: 624, y: 40 }),
  node('Box', { var: 'countSp', x: 160, y: BUTTONS_Y - 42, width: 400, height: 34 }),
  button({ var: 'saveBtn', label: '保存結果', x: 30, ...beside }),
  button({ var: 'selectBtn', label: '選擇結果', x: 490, ...beside }),
  node('Sprite', { var: 'timeSp', x: 360, y: BUTTONS_Y + 100 }),
]);
