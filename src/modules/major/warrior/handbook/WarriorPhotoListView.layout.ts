import { node, scrollPanel, smallButton } from '@/component/layout';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  scrollPanel({ var: 'photoPanel', x: 0, width: 720, top: 174, bottom: 106 }),
  smallButton({ var: 'detailBtn', kind: 'secondary', label: '加成', x: 596, y: 106, width: 108 }),
]);
