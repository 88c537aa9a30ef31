import { iconButton, list, node, onDark, title, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', left: 0, right: 0, centerY: 0, height: 1580 }),
  list({ var: 'groundList', x: 14, width: 692, top: 152, bottom: 122, repeatX: 1, spaceY: 10 }),
  veil({ x: 14, top: 94, width: 624, height: 50 }),
  title({ var: 'hintLabel', fontSize: 23, color: onDark.text, x: 34, top: 94, height: 50 }),
  iconButton('rule', { var: 'ruleBtn', x: 652, top: 92 }),
]);
