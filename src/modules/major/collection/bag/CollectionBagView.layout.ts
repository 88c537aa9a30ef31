import { button, node, panel } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/collection_bg.jpg', x: 0, y: HEAD - 14, width: 720, height: 300 }),
  panel({ left: 14, right: 14, top: 336, bottom: FOOT, ridge: true }),
  node('Box', { var: 'gridBox', left: 36, right: 36, top: 360, bottom: FOOT + 124 }),
  button({ var: 'recycleBtn', label: '一鍵回收', centerX: 0, bottom: FOOT + 30 }),
]);
