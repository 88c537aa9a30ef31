import { button, checkBox, node, smallButton } from '@/component/layout';

export default node('View', { width: 624, height: 156 }, [
  checkBox({ var: 'handSelect', label: '自動同意', x: 10, y: 16 }),
  node('Sprite', { var: 'limitBox', x: 176, y: 12, width: 316, height: 36 }),
  smallButton({ var: 'upBtn', kind: 'secondary', label: '修改', x: 502, y: 8 }),
  button({ var: 'allRefuseBtn', kind: 'secondary', label: '全部拒絕', centerX: 0, y: 74 }),
]);
