import { emptyNote, list, node, popupFrame } from '@/component/layout';

const area = { left: 0, right: 0, top: 0, bottom: 0, margin: '2,2,2,2', spaceY: 8 };

export default popupFrame({ title: '戰報', mark: '戰', height: 1010 }, [
  node('Box', { x: 22, y: 52, width: 628, height: 840 }, [
    list({ var: 'memberList', ...area }),
    list({ var: 'recordList', ...area }),
    emptyNote({ text: '暫無戰報', centerX: 0, centerY: 0 }),
  ]),
  node('Box', { var: 'tabBox', x: 106, y: 924, width: 460, height: 54 }),
]);
