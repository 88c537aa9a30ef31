import { backButton, button, gold, list, node, onDark, panel, sealMark, skin, title, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  skin('page', { var: 'bg', width: 720, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  panel({ var: 'upBg', left: 16, right: 16, top: 98, bottom: 120, ridge: true }),
  list({ var: 'listView', left: 34, right: 34, top: 118, bottom: 142, spaceY: 10 }),
  node('Box', { var: 'nothingView', centerX: 0, centerY: -40, width: 400, height: 80 }, [
    veil({ x: 0, y: 0, width: 400, height: 80 }),
    title({ text: '信箱裡沒有信件', fontSize: 26, color: onDark.text, centerX: 0, centerY: 0 }),
  ]),
  skin('lacquerTop', { var: 'topBg', left: 0, right: 0, top: 0, height: 84 }),
  title({ text: '信箱', fontSize: 38, color: gold[100], x: 28, y: 0, height: 82 }),
  sealMark({ text: '信', size: 34, x: 120, y: 27 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', right: 24, y: 16, width: 52, height: 52 }),
  skin('lacquerBottom', { var: 'downBg', left: 0, right: 0, bottom: 0, height: 106 }),
  backButton({ var: 'returnBtn' }),
  button({ var: 'deleteBtn', kind: 'secondary', label: '刪除已讀', x: 230, bottom: 14 }),
  button({ var: 'receiveBtn', label: '全部領取', x: 474, bottom: 14 }),
]);
