import { button, iconButton, label, node, onPaper, panel, skin, title, titleBar } from '@/component/layout';

const [LEFT, RIGHT] = [30, 386];
const FIGURE = { y: 100, width: 304, height: 240, mouseEnabled: false };

export default node('View', { width: 720 }, [
  skin('page', { left: 0, right: 0, top: 0, bottom: 0 }),
  titleBar({ title: '守護獸升星', mark: '星' }, [iconButton('rule', { var: 'ruleBtn', right: 20, y: 8 })]),
  node('Sprite', { var: 'roleView', x: LEFT, ...FIGURE }),
  node('Sprite', { var: 'targetRoleView', x: RIGHT, ...FIGURE }),
  skin('riseArrow', { centerX: 0, y: 206 }),
  title({ var: 'nameLabel', fontSize: 28, centerX: 0, y: 98, height: 38 }),
  node('Box', { var: 'attrBox', x: 60, y: 350, width: 600, height: 170 }),
  node('Sprite', { var: 'consumeBox', x: 96, y: 540 }),
  button({ var: 'starUpBtn', label: '升 星', x: 396, y: 556 }),
  label({ var: 'topLabel', text: '已達最高星級', fontSize: 26, color: onPaper.soft, centerX: 0, y: 570, height: 50 }),
  node('Box', { x: 14, top: 672, bottom: 122, width: 692 }, [
    panel({ x: 0, top: 0, bottom: 0, width: 692 }),
    node('Box', { var: 'gridBox', x: 26, top: 22, bottom: 48, width: 640 }),
    node('Box', { var: 'countBox', right: 30, bottom: 10, width: 300, height: 34 }),
  ]),
]);
