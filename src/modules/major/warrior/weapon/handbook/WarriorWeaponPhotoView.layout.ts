import { bar, iconButton, list, node, panel, title } from '@/component/layout';

const [HEAD, FOOT] = [84, 120];

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  panel({ left: 14, right: 14, top: HEAD + 14, bottom: FOOT, ridge: true }),
  title({ text: '收集進度', x: 46, y: HEAD + 36, height: 40 }),
  bar({ var: 'progressBar', x: 166, y: HEAD + 44, width: 430 }),
  iconButton('rule', { var: 'ruleBtn', right: 40, y: HEAD + 30 }),
  list({
    var: 'listView',
    left: 34,
    right: 34,
    top: HEAD + 96,
    bottom: FOOT + 16,
    repeatX: 3,
    spaceX: 14,
    spaceY: 16,
    margin: '6,6,10,6',
  }),
]);
