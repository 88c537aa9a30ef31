import {
  backButton,
  bottomBar,
  button,
  fullFrame,
  iconButton,
  list,
  node,
  panel,
  tabBar,
  titleBar,
} from '@/component/layout';

const PANEL = { height: 520, bottom: 118 };
const FOOT = PANEL.bottom + PANEL.height;
const rows = { x: 20, width: 652, bottom: 22, spaceY: 8, margin: '2,2,2,2' };

export default fullFrame({}, [
  node('Box', { var: 'roleView', left: 0, right: 0, top: 84, bottom: FOOT + 30 }),
  node('Box', { var: 'wornBox', x: 360, top: 118 }),
  tabBar({ x: 40, width: 340, bottom: FOOT - 3 }),
  node('Box', { x: 14, width: 692, ...PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    node('Box', { var: 'commonSelectBg', left: 0, right: 0, top: 0, bottom: 0 }, [
      list({ var: 'categoryView', x: 22, y: 24, width: 652, height: 54, repeatY: 1, spaceX: 9, scroll: 'none' }),
      list({ var: 'commonList', ...rows, top: 88 }),
    ]),
    list({ var: 'specialList', ...rows, top: 24 }),
  ]),
  titleBar({ title: '稱號', mark: '名' }),
  bottomBar([
    backButton(),
    iconButton('rule', { var: 'ruleBtn', x: 132, y: 28 }),
    button({ var: 'colorBtn', kind: 'secondary', label: '稱號顏色', x: 474, y: 18 }),
  ]),
]);
