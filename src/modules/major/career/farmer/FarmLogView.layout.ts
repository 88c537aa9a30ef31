import { emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '種植記錄', mark: '農', height: 860 }, [
  node('Box', { x: 24, width: 624, top: 58, bottom: 28 }, [
    emptyNote({ text: '田裡還沒有發生過什麼', centerX: 0, centerY: -20 }),
    list({ var: 'logList', left: 0, right: 0, top: 0, bottom: 0, repeatX: 1, spaceY: 8 }),
  ]),
]);
