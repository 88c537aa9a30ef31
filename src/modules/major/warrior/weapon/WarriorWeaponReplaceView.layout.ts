import { button, checkBox, iconButton, node, popupFrame, smallButton, title, well } from '@/component/layout';

export default popupFrame({ title: '神兵替換', mark: '兵', height: 1120 }, [
  node('Box', { var: 'showBox', x: 14, y: 40, width: 420, height: 450 }),
  node('Box', { var: 'ownerBox', x: 436, y: 76, width: 214, height: 56 }),
  well({ var: 'attrBg', x: 436, y: 148, width: 214, height: 300 }),
  node('Box', { var: 'attrBox', x: 452, y: 164, width: 186, height: 270 }),
  iconButton('rule', { var: 'tipBtn', x: 596, y: 462, width: 46, height: 46 }),
  checkBox({ var: 'exclusiveBtn', label: '只看專屬', x: 36, y: 548, width: 200 }),
  title({ var: 'captionLabel', text: '神兵背包', centerX: 0, y: 546 }),
  smallButton({ var: 'pathBtn', kind: 'secondary', label: '去鍛造', x: 520, y: 530 }),
  node('Box', { var: 'gridBox', x: 24, y: 592, width: 624, height: 412 }),
  button({ var: 'unequip', kind: 'secondary', label: '卸下', centerX: 0, y: 1020 }),
  button({ var: 'replaceBtn', label: '替換', centerX: 0, y: 1020 }),
  button({ var: 'forgeBtn', label: '去鍛造', centerX: 0, y: 1020 }),
]);
