import { iconButton, label, list, node, onPaper } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/chapter_bg.jpg', width: 720, height: 1580, centerY: 0 }),
  label({ var: 'hintLabel', fontSize: 24, color: onPaper.text, x: 30, y: 100, height: 54 }),
  iconButton('rule', { var: 'ruleBtn', right: 22, y: 100 }),
  list({ var: 'itemList', x: 19, width: 682, top: 164, bottom: 112, spaceX: 2, spaceY: 12, margin: '4,4,8,4' }),
]);
