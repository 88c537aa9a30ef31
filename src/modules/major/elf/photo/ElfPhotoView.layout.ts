import { bar, list, node, panel, title } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  panel({ left: 14, right: 14, top: HEAD + 14, bottom: FOOT, ridge: true }),
  title({ text: '已收錄', x: 46, y: HEAD + 36, height: 40 }),
  bar({ var: 'progressBar', x: 140, y: HEAD + 44, width: 530 }),
  list({
    var: 'listView',
    left: 34,
    right: 34,
    top: HEAD + 88,
    bottom: FOOT + 16,
    repeatX: 3,
    spaceX: 14,
    spaceY: 16,
    margin: '6,6,10,6',
  }),
]);
