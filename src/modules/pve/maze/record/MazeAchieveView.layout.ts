import { bar, emptyNote, list, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '迷宮成就', mark: '迷', height: 1084 }, [
  title({ var: 'nameLabel', fontSize: 28, x: 32, y: 50, height: 40 }),
  bar({ var: 'rateBar', x: 330, y: 56, width: 310, height: 28 }),
  well({ x: 20, y: 104, width: 632, height: 952 }),
  list({ var: 'achieveList', x: 24, y: 112, width: 624, height: 942, spaceY: 8 }),
  emptyNote({ text: '暫無成就', centerX: 0, y: 400 }),
]);
