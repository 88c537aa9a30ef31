import { emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ mark: '戰', height: 570 }, [
  node('Box', { x: 22, y: 52, width: 628, height: 484 }, [
    list({ var: 'recordList', left: 0, right: 0, top: 0, bottom: 0, margin: '2,2,2,2', spaceY: 8 }),
    emptyNote({ text: '暫無戰報', centerX: 0, centerY: 0 }),
  ]),
]);
