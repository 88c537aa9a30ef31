import { backButton, button, emptyNote, gold, list, node, panel, sealMark, skin, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  skin('page', { var: 'bg', width: 720, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  node('Image', { skin: 'ui/bg/mail_top_bg.jpg', x: 0, y: 60, width: 720, height: 240 }),
  panel({ var: 'upBg', left: 16, right: 16, top: 250, bottom: 120, ridge: true }),
  list({ var: 'listView', left: 32, right: 32, top: 268, bottom: 142, spaceY: 10, margin: '2,2,2,2' }),
  emptyNote({ text: '信箱裡沒有信件', centerX: 0, centerY: 60 }),
  skin('lacquerTop', { var: 'topBg', left: 0, right: 0, top: 0, height: 84 }),
  title({ text: '信箱', fontSize: 38, color: gold[100], x: 28, y: 0, height: 82 }),
  sealMark({ text: '信', size: 34, x: 120, y: 27 }),
  skin('lacquerBottom', { var: 'downBg', left: 0, right: 0, bottom: 0, height: 106 }),
  backButton({ var: 'returnBtn' }),
  // Not in the title bar: the resources lie there.
  node('Button', {
    var: 'ruleBtn',
    skin: 'ui/custom/button_rule_small.png',
    x: 132,
    bottom: 24,
    width: 56,
    height: 56,
  }),
  button({ var: 'deleteBtn', kind: 'secondary', label: '刪除已讀', x: 230, bottom: 12 }),
  button({ var: 'receiveBtn', label: '全部領取', x: 474, bottom: 12 }),
]);
