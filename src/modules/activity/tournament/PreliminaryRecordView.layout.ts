import { emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '戰報', mark: '戰', height: 900 }, [
  node('Box', { x: 22, width: 628, top: 56, bottom: 34 }, [
    list({ var: 'recordList', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '暫無戰報', centerX: 0, centerY: -20 }),
  ]),
]);
