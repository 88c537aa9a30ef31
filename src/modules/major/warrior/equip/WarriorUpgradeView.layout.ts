import { button, heading, label, list, node, onPaper, panel, smallButton, title, well } from '@/component/layout';

export default node('View', { width: 600, height: 366 }, [
  panel({ var: 'upgradeBg', x: 0, y: 0, width: 600, height: 366, ridge: false }),
  heading({ text: '提升等級', x: 0, width: 600, y: 24 }),
  well({ x: 28, y: 70, width: 544, height: 176 }),
  node('Box', { var: 'propUpgrade', x: 28, y: 70, width: 544, height: 176 }, [
    list({ var: 'itemList', x: 14, y: 12, width: 396, height: 120, repeatY: 1, spaceX: 12, scroll: 'x' }),
    smallButton({ var: 'pathBtn', kind: 'secondary', label: '獲取', x: 420, y: 60, width: 108 }),
    label({ var: 'hintLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 138, height: 32 }),
  ]),
  node('Box', { var: 'majorUpgrade', x: 28, y: 70, width: 544, height: 176 }, [
    title({ text: '主角不可使用升級道具', color: onPaper.warn, centerX: 0, y: 46, height: 40 }),
    label({ text: '完成任務、戰勝妖魔，主角自會成長', color: onPaper.soft, centerX: 0, y: 92, height: 34 }),
  ]),
  button({ var: 'upgradeOne', kind: 'secondary', label: '升1級', x: 62, y: 262 }),
  button({ var: 'upgradeTen', label: '升10級', x: 318, y: 262 }),
]);
