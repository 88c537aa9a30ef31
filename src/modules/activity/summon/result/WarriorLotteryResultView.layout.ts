import { button, node } from '@/component/layout';
import { BUTTONS_Y, resultFrame } from './layoutParts';

export default resultFrame([
  button({ var: 'closeBtn', label: '確定', kind: 'secondary', x: 90, y: BUTTONS_Y, width: 240 }),
  node('Box', { var: 'costBox', x: 390, y: BUTTONS_Y - 40, width: 240, height: 36 }),
  button({ var: 'lotteryBtn', pays: true, x: 390, y: BUTTONS_Y, width: 240 }),
]);
