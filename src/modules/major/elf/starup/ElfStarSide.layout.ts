import { node, skin } from '@/component/layout';
import { filling, tipButton } from '../layoutParts';

export default node('View', { width: 300, height: 104 }, [
  skin('band', filling),
  node('Box', { var: 'skillBox', x: 8, y: 8, width: 88, height: 88 }),
  node('Box', { var: 'harmBox', x: 104, y: 14, width: 190, height: 34 }),
  node('Box', { var: 'rateBox', x: 104, y: 54, width: 152, height: 34 }),
  tipButton('attTip', 256, 51),
]);
