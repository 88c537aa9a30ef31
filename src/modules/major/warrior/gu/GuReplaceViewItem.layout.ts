import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 600, height: 128 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'guBox', x: 16, y: 20 }),
  node('Box', { var: 'nameBox', x: 122, y: 12, width: 220, height: 36 }),
  node('Box', { var: 'powerBox', x: 122, y: 50, width: 330, height: 30 }),
  node('Box', { var: 'linkBox', x: 122, y: 84, width: 328, height: 30 }),
  smallButton({ var: 'equipBtn', right: 16, y: 39 }),
  smallButton({ var: 'breakBtn', kind: 'secondary', label: '斷連結', right: 16, y: 67 }),
]);
