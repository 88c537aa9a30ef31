import { iconButton, node, popupFrame, smallButton, well } from '@/component/layout';

export default popupFrame({ title: '神兵圖鑑', mark: '兵', height: 960 }, [
  node('Box', { var: 'showBox', x: 14, y: 40, width: 644, height: 470 }),
  node('Box', { var: 'activateBox', x: 526, y: 92, width: 100, height: 130 }),
  iconButton('rule', { var: 'tipBtn', x: 590, y: 485, width: 46, height: 46 }),
  node('Box', { var: 'ownerBox', x: 44, y: 546, width: 430, height: 56 }),
  smallButton({ var: 'pathBtn', kind: 'secondary', label: '去鍛造', x: 520, y: 550 }),
  well({ x: 36, y: 620, width: 600, height: 300 }),
  node('Box', { var: 'attrBox', x: 58, y: 638, width: 556, height: 40 }),
  node('Box', { var: 'skillBox', x: 58, y: 694, width: 556, height: 210 }),
]);
