import { emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ height: 814 }, [
  node('Box', { var: 'listBox', x: 22, width: 628, top: 62, bottom: 36 }, [
    list({ var: 'peopleList', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '', centerX: 0, centerY: -20 }),
  ]),
  node('Box', { var: 'foot', x: 24, width: 624, height: 0, bottom: 30 }),
]);
