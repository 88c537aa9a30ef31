import { emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '種植記錄', mark: '農', height: 860 }, [
  emptyNote({ text: '田裡還沒有發生過什麼', centerX: 0, y: 260 }),
  list({ var: 'logList', x: 24, y: 58, width: 624, height: 774, repeatX: 1, spaceY: 8 }),
]);
