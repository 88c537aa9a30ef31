import { node } from '@/component/layout';
import { cave, FOOT } from './layoutParts';

export default node('View', { width: 720 }, [
  ...cave(),
  node('Box', { var: 'goodsBox', left: 24, top: 100, width: 176, height: 40 }),
  node('Box', { var: 'gridBox', left: 36, right: 36, top: 360, bottom: FOOT + 24 }),
]);
