import { list, node, panel, smallButton, tabBar } from '@/component/layout';

export default node('View', { width: 720, height: 227 }, [
  tabBar({ x: 24, y: 0, width: 300 }),
  panel({ x: 4, y: 59, width: 712, height: 168, ridge: false }),
  list({ var: 'farmList', x: 22, y: 71, width: 534, height: 146, repeatY: 1, spaceX: 4, scroll: 'x' }),
  smallButton({ var: 'refreshBtn', kind: 'secondary', label: '換一批', pays: true, x: 574, y: 79, width: 124 }),
  smallButton({ var: 'backBtn', label: '回自家', x: 574, y: 145, width: 124 }),
]);
