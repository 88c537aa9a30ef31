import { list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '獲獎名單', mark: '賞', height: 850 }, [
  node('Box', { var: 'stateBox', x: 40, y: 74, width: 592, height: 36 }),
  list({ var: 'awardListInfo', x: 26, y: 120, width: 620, height: 640, spaceY: 8 }),
  node('Box', { var: 'noteBox', x: 40, y: 776, width: 592, height: 40 }),
]);
