import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '增益列表', mark: '福', width: 560, height: 400 }, [
  list({ var: 'buffListView', left: 32, right: 32, top: 60, bottom: 32, spaceY: 12 }),
  emptyNote({ text: '還沒有獲得增益', centerX: 0, y: 40 }),
]);
