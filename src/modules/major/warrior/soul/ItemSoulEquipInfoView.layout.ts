/*
 * Lays out the popup about one piece: picture, name and power at the top, main and random
 * attributes below, then a text on forging and the set, and the buttons. The boxes are empty here,
 * and the view fills them by their var names.
 */
import { button, heading, iconButton, node, popupFrame, smallButton, well } from '@/component/layout';

const action = { kind: 'secondary', width: 144 } as const;

/**
 * Four buttons of 144 with gaps of 14 take 618 of the 672 that the headings span. All five would
 * take 776, but the view hides at least one.
 */
export default popupFrame({ title: '禦魂詳情', mark: '魂', height: 820 }, [
  node('Box', { var: 'itemBox', x: 44, y: 70 }),
  node('Box', { var: 'nameBox', x: 188, y: 72, width: 300, height: 46 }),
  node('Box', { var: 'fcBox', x: 188, y: 136 }),
  smallButton({ var: 'lockBtn', kind: 'secondary', x: 512, y: 72 }),
  smallButton({ var: 'showBtn', kind: 'secondary', label: '展示', x: 512, y: 136 }),
  heading({ text: '主屬性', fontSize: 24, x: 0, width: 672, y: 212 }),
  node('Box', { var: 'mainBox', x: 96, y: 250 }),
  heading({ text: '隨機屬性', fontSize: 24, x: 0, width: 672, y: 310 }),
  node('Box', { var: 'secondBox', x: 96, y: 348 }),
  well({ x: 36, y: 432, width: 600, height: 244 }),
  node('Box', { var: 'textBox', x: 60, y: 452, width: 500 }),
  iconButton('rule', { var: 'ruleBtn', x: 570, y: 444 }),
  node('HBox', { var: 'buttonBox', centerX: 0, y: 700, space: 14 }, [
    button({ var: 'unequipBtn', label: '卸下', ...action }),
    button({ var: 'replaceBtn', label: '替換', ...action }),
    button({ var: 'wearBtn', label: '穿戴', ...action }),
    button({ var: 'forgeBtn', label: '神鑄', ...action }),
    button({ var: 'strengthenBtn', label: '強化', width: 144 }),
  ]),
]);
