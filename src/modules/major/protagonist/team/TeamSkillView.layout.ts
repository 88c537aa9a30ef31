import { list, node } from '@/component/layout';
import { ROOM } from '../room';

export default node('View', { width: 720 }, [
  list({ var: 'itemList', x: 0, width: 720, ...ROOM, spaceY: 18, margin: '20,20,20,20' }),
]);
