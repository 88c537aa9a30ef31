import { button, heading, itemCell, node, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '選擇夥伴', mark: '武', height: 980 }, [
  well({ x: 24, y: 58, width: 624, height: 190 }),
  itemCell({ var: 'heroBox', size: 124, x: 52, y: 88 }),
  title({ var: 'nameLabel', fontSize: 27, color: onPaper.text, x: 204, y: 70, height: 40 }),
  heading({ text: '練功獎勵', x: 204, width: 420, y: 106 }),
  node('Box', { var: 'awardBox', x: 204, y: 146, width: 90, height: 90 }),
  node('Box', { var: 'timeBox', x: 316, y: 158, width: 320, height: 40 }),
  node('Box', { var: 'fragmentBox', x: 316, y: 196, width: 320, height: 36 }),
  node('Box', { var: 'filterBox', x: 24, y: 262, width: 624, height: 54 }),
  node('Box', { var: 'gridBox', x: 24, y: 328, width: 624, height: 526 }),
  button({ var: 'trainBtn', label: '練功', pays: true, centerX: 0, bottom: 36 }),
]);
