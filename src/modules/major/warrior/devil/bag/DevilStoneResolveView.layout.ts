import { button, node } from '@/component/layout';
import { cave, FOOT } from './layoutParts';

export default node('View', { width: 720 }, [
  ...cave(),
  node('Box', { var: 'gridBox', left: 36, right: 36, top: 360, bottom: FOOT + 176 }),
  node('Box', { var: 'colorBox', x: 52, bottom: FOOT + 126, height: 32 }),
  node('Box', { var: 'sumBox', x: 52, bottom: FOOT + 44, width: 390, height: 56 }),
  button({ var: 'resolveBtn', label: '分解', right: 44, bottom: FOOT + 34 }),
]);
