import { button, iconButton, ink, label, list, node, onDark, panel, title, titleBar, veil } from '@/component/layout';

/** Above the bar at the foot. */
const [FOOT, PANEL] = [122, 440];

export default node('View', { width: 720 }, [
  node('Image', { skin: 'clan/forest/bg.jpg', width: 720, height: 1580, bottom: 0 }),
  titleBar({ title: '妖獸秘境', mark: '境' }),
  iconButton('rule', { var: 'ruleBtn', left: 20, top: 98 }),
  node('Box', { left: 0, right: 0, bottom: FOOT + PANEL + 24, height: 520, mouseEnabled: false }, [
    title({
      var: 'nameLabel',
      fontSize: 38,
      color: onDark.text,
      stroke: 5,
      strokeColor: ink[900],
      centerX: 0,
      y: 0,
      height: 50,
    }),
    node('Sprite', { var: 'roleView', x: 160, y: 56, width: 400, height: 420 }),
    veil({ centerX: 0, y: 480, width: 420, height: 40 }),
    label({ var: 'stateLabel', color: onDark.text, centerX: 0, y: 480, height: 40 }),
  ]),
  node('Box', { x: 14, bottom: FOOT, width: 692, height: PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL }),
    list({ var: 'forestList', x: 27, y: 24, width: 640, height: 122, repeatY: 1, spaceX: 10, scroll: 'x' }),
    title({ text: '秘境獎勵', fontSize: 24, x: 30, y: 160, height: 34 }),
    iconButton('rule', { var: 'dropBtn', x: 134, y: 157, width: 36, height: 36 }),
    node('Box', { var: 'awardBox', x: 30, y: 200, width: 632, height: 88 }),
    node('Box', { var: 'costBox', x: 0, y: 290, width: 692, height: 40 }),
    button({ var: 'goBtn', label: '前往', centerX: 0, y: 334 }),
    button({ var: 'openBtn', label: '開啟', pays: true, centerX: 0, y: 334 }),
  ]),
]);
