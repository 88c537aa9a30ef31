import { node, smallButton } from '@/component/layout';

export default node('View', { width: 160, height: 244 }, [
  node('Box', { var: 'itemBox', x: 28, y: 8, width: 104, height: 104 }),
  node('Box', { var: 'nameBox', x: 0, y: 118, width: 160, height: 34 }),
  node('Box', { var: 'stateBox', x: 0, y: 174, width: 160, height: 40 }),
  smallButton({ var: 'activateBtn', label: '啟動', centerX: 0, y: 166 }),
  smallButton({ var: 'pathBtn', kind: 'secondary', label: '前往', centerX: 0, y: 166 }),
]);
