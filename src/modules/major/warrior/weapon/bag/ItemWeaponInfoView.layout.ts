import { button, heading, node, popupFrame, smallButton, well } from '@/component/layout';

const action = { kind: 'secondary', width: 180 } as const;

export default popupFrame({ title: '神兵詳情', mark: '兵', height: 820 }, [
  node('Box', { var: 'itemBox', x: 44, y: 70 }),
  node('Box', { var: 'nameBox', x: 188, y: 72, width: 300, height: 46 }),
  node('Box', { var: 'fcBox', x: 188, y: 136 }),
  smallButton({ var: 'lockBtn', kind: 'secondary', x: 512, y: 72 }),
  smallButton({ var: 'showBtn', kind: 'secondary', label: '展示', x: 512, y: 136 }),
  node('Box', { var: 'ownerBox', x: 44, y: 206, width: 580, height: 56 }),
  heading({ text: '基礎屬性', fontSize: 24, x: 0, width: 672, y: 278 }),
  node('Box', { var: 'attrBox', x: 76, y: 316 }),
  well({ x: 36, y: 424, width: 600, height: 246 }),
  node('Box', { var: 'skillBox', x: 58, y: 442, width: 560, height: 210 }),
  node('HBox', { var: 'buttonBox', centerX: 0, y: 696, space: 16 }, [
    button({ var: 'unequipBtn', label: '卸下', ...action }),
    button({ var: 'wearBtn', label: '穿戴', ...action }),
    button({ var: 'strengthenBtn', label: '升星', width: 180 }),
  ]),
]);
