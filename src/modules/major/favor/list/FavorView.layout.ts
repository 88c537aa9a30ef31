import { iconButton, label, list, node, onDark, skin } from '@/component/layout';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Box', { var: 'textBox', right: 84, y: 20, width: 330, height: 44 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 21, width: 42, height: 42 }),
  list({
    var: 'listView',
    x: 0,
    width: 720,
    top: 84,
    bottom: 106,
    repeatX: 4,
    spaceX: 14,
    spaceY: 16,
    margin: '18,19,18,19',
  }),
  node('Button', { var: 'btnCredit', right: 24, bottom: 12, width: 300, height: 82 }, [
    skin('plate', { left: 30, right: 0, y: 14, height: 56, mouseEnabled: false }),
    node('Box', { var: 'gaugeBox', x: 0, y: 12, width: 62, height: 56, mouseEnabled: false }),
    label({ text: '信譽', font: 'title', fontSize: 26, color: onDark.text, x: 76, y: 14, height: 54 }),
    label({ var: 'creditLabel', fontSize: 21, color: onDark.soft, align: 'right', right: 20, y: 16, height: 52 }),
  ]),
]);
