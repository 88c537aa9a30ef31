import { button, label, list, node, onPaper, panel, smallButton, title, well } from '@/component/layout';

const inside = { x: 24, y: 24, width: 528, height: 172 };

export default node('View', { x: 14, width: 576, height: 308 }, [
  panel({ var: 'upgradeBg', x: 0, y: 0, width: 576, height: 308, ridge: false }),
  well(inside),
  node('Box', { var: 'propUpgrade', ...inside }, [
    list({ var: 'itemList', x: 12, y: 12, width: 384, height: 120, repeatY: 1, spaceX: 8, scroll: 'x' }),
    smallButton({ var: 'pathBtn', kind: 'secondary', label: '獲取', x: 404, y: 60, width: 108 }),
    label({ var: 'hintLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 136, height: 32 }),
  ]),
  node('Box', { var: 'majorUpgrade', ...inside }, [
    title({ text: '主角不可使用升級道具', color: onPaper.warn, centerX: 0, y: 44, height: 40 }),
    label({ text: '完成任務、戰勝妖魔，主角自會成長', color: onPaper.soft, centerX: 0, y: 90, height: 34 }),
  ]),
  button({ var: 'upgradeOne', kind: 'secondary', label: '升1級', pays: 'each', x: 52, y: 208 }),
  button({ var: 'upgradeTen', label: '升10級', pays: 'each', x: 304, y: 208 }),
]);
