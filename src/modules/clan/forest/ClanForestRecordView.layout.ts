import { emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '秘境戰報', height: 800 }, [
  node('Box', { x: 22, y: 58, width: 628, height: 706 }, [
    list({ var: 'recordList', left: 0, right: 0, top: 0, bottom: 0, margin: '2,2,2,2', spaceY: 8 }),
    emptyNote({ text: '暫無戰報', centerX: 0, centerY: 0 }),
  ]),
]);
