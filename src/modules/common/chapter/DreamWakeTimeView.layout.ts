import { iconButton, label, list, node } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/chapter_bg.jpg', width: 720, height: 1580, centerY: 0 }),
  label({ text: '走過的地方，都還記得你', fontSize: 24, x: 30, y: 100, height: 54 }),
  iconButton('rule', { var: 'ruleBtn', right: 22, y: 100 }),
  list({ var: 'itemList', x: 20, width: 680, top: 164, bottom: 112, spaceY: 14, margin: '4,4,8,4' }),
]);
