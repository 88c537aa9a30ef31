import { bar, iconButton, list, node, panel, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  panel({ left: 14, right: 14, top: 98, bottom: 122, ridge: true }),
  title({ text: '已激活', x: 42, y: 120, height: 40 }),
  bar({ var: 'progressBar', x: 138, y: 128, width: 474 }),
  iconButton('rule', { var: 'ruleBtn', x: 630, y: 114 }),
  list({
    var: 'photoList',
    left: 30,
    right: 30,
    top: 176,
    bottom: 138,
    repeatX: 3,
    spaceX: 12,
    spaceY: 14,
    margin: '6,6,10,6',
  }),
]);
