import { button, emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '戰報', mark: '錄', height: 730 }, [
  list({ var: 'recordList', x: 22, y: 62, width: 628, height: 528, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '還沒有交手的紀錄', centerX: 0, y: 190 }),
  button({ var: 'backBtn', label: '返回', kind: 'secondary', centerX: 0, y: 614 }),
]);
