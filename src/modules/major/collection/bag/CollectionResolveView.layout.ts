import { button, node, panel } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/collection_bg.jpg', x: 0, y: HEAD - 14, width: 720, height: 300 }),
  panel({ left: 14, right: 14, top: 336, bottom: FOOT, ridge: true }),
  node('Box', { var: 'gridBox', left: 36, right: 36, top: 360, bottom: FOOT + 176 }),
  node('Box', { var: 'colorBox', x: 52, bottom: FOOT + 126, height: 32 }),
  node('Box', { var: 'sumBox', x: 52, bottom: FOOT + 44, width: 390, height: 56 }),
  button({ var: 'resolveBtn', label: '還原', right: 44, bottom: FOOT + 34 }),
]);
