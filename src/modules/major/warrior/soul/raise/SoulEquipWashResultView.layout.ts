import { button, node, popupFrame, skin } from '@/component/layout';

export default popupFrame({ title: '洗煉結果', mark: '魂', height: 530 }, [
  node('Box', { var: 'oldBox', x: 46, y: 68 }),
  skin('riseArrow', { x: 336, y: 224, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
  node('Box', { var: 'newBox', x: 46, y: 250 }),
  button({ var: 'keepBtn', kind: 'secondary', label: '保留原屬性', x: 76, y: 410, width: 236 }),
  button({ var: 'saveBtn', label: '保存新屬性', x: 360, y: 410, width: 236 }),
]);
