import { node, panel, smallButton } from '@/component/layout';

export default node('View', { width: 400, height: 300 }, [
  panel({ left: 0, right: 0, top: 0, bottom: 0, height: 240 }),
  node('Box', { var: 'cellBox', x: 24, y: 24, width: 104, height: 104 }),
  node('Box', { var: 'nameBox', x: 144, y: 30, width: 232, height: 36 }),
  smallButton({ var: 'useBtn', label: '使用', pays: true, x: 144, y: 74, width: 140 }),
  node('Box', { var: 'descBox', x: 26, y: 146, width: 348 }),
]);
