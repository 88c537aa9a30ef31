import { emptyNote, heading, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '交換賜福', mark: '福', height: 1080 }, [
  node('Box', { var: 'promptBox', x: 30, y: 54, width: 612, height: 40 }),
  list({ var: 'listView', x: 24, y: 102, width: 624, height: 400, spaceY: 8 }),
  heading({ text: '交換市場', centerX: 0, y: 522, width: 300 }),
  well({ x: 20, y: 568, width: 632, height: 484 }),
  list({ var: 'recordList', x: 24, y: 572, width: 624, height: 476, spaceY: 8 }),
  emptyNote({ text: '暫無交換請求', centerX: 0, y: 680 }),
]);
