import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '每日任務', mark: '令', height: 950 }, [
  list({ var: 'questsList', x: 22, y: 60, width: 628, height: 860, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無任務', centerX: 0, y: 320 }),
]);
