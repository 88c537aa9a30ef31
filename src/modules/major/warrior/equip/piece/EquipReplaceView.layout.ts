import { button, emptyNote, list, node, popupFrame, well } from '@/component/layout';
import { slotBoard } from './layoutParts';

export default popupFrame({ title: '替換裝備', mark: '裝', height: 960 }, [
  slotBoard(),
  node('Box', { var: 'wornBox', x: 36, y: 222, width: 600, height: 40 }),
  well({ x: 24, y: 272, width: 624, height: 548 }),
  list({ var: 'equipList', x: 36, y: 284, width: 600, height: 524, spaceY: 8 }),
  emptyNote({ text: '背包裡沒有這個部位的裝備', centerX: 0, y: 410 }),
  button({ var: 'pathBtn', kind: 'secondary', label: '前往鍛造', y: 844 }),
  button({ var: 'exploreBtn', label: '前往探索', y: 844 }),
]);
