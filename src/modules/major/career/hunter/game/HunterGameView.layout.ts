import {
  button,
  gold,
  heading,
  iconButton,
  ink,
  list,
  node,
  onDark,
  panel,
  skin,
  title,
  veil,
} from '@/component/layout';

const rimmed = { stroke: 6, strokeColor: ink[900] };
const [PANEL, PANEL_HIGH] = [640, 700];
/** Above the foot of the stage: about where the bow turns. */
const BOW = 108;

const arrow = <const Var extends string>(name: Var, x: number, isLeft = false) =>
  node('Button', {
    var: name,
    skin: 'ui/kit/arrowRound.png',
    x,
    bottom: BOW + 24,
    width: 68,
    height: 68,
    ...(isLeft && { scaleX: -1 }),
  });

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/hunt_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'fieldBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Sprite', { var: 'preyLayer' }),
    node('Sprite', { var: 'arrowLayer' }),
  ]),
  node('Box', { var: 'bowBox', x: 360, bottom: BOW, width: 1, height: 1, mouseEnabled: false }, [
    node('Sprite', { var: 'bowView' }),
    node('Image', { skin: 'hunter/archer.png', x: -130, y: -60, width: 260, height: 190 }),
  ]),
  node('Sprite', { var: 'comboLayer' }),
  node('Box', { var: 'infoBox', x: 16, top: 18, width: 300, height: 56, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'groundLabel', fontSize: 27, color: onDark.number, x: 20, y: 8, height: 40 }),
  ]),
  list({ var: 'killList', x: 20, top: 88, width: 300, height: 80, repeatY: 1, spaceX: 14, scroll: 'none' }),
  list({
    var: 'bowBar',
    x: 376,
    top: 88,
    width: 440,
    height: 104,
    scaleX: 0.74,
    scaleY: 0.74,
    repeatY: 1,
    spaceX: 8,
    scroll: 'none',
  }),
  node('Box', { var: 'timeBox', x: 340, top: 14, width: 150, height: 66, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'timeLabel', fontSize: 44, color: onDark.text, ...rimmed, centerX: 0, y: 4, height: 58 }),
  ]),
  node('Box', { var: 'coinBox', right: 16, top: 14, width: 196, height: 66, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Image', { var: 'coinImg', x: 10, y: 4, width: 58, height: 58 }),
    title({ var: 'coinLabel', fontSize: 36, color: onDark.number, ...rimmed, x: 76, y: 6, height: 54 }),
  ]),
  arrow('leftBtn', 172, true),
  arrow('rightBtn', 548),
  node('Box', { var: 'arrowBox', right: 16, bottom: 36, width: 130, height: 52, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'arrowLabel', fontSize: 28, color: onDark.text, ...rimmed, centerX: 0, y: 6, height: 40 }),
  ]),
  node('Box', { var: 'maskBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Box', { centerX: 0, centerY: -20, width: PANEL, height: PANEL_HIGH }, [
      panel({ x: 0, y: 0, width: PANEL, height: PANEL_HIGH, ridge: true }),
      skin('titleBoard', { x: 170, y: -34, width: 300, height: 70 }),
      title({ var: 'titleLabel', fontSize: 34, color: gold[100], centerX: 0, y: -28, height: 54 }),
      heading({ text: '出沒的妖物', left: 0, right: 0, y: 62 }),
      list({ var: 'headList', centerX: 0, y: 120, width: 560, height: 80, repeatY: 1, spaceX: 22, scroll: 'none' }),
      heading({ text: '選一把弓', left: 0, right: 0, y: 244 }),
      list({ var: 'bowList', centerX: 0, y: 300, width: 560, height: 108, repeatY: 1, spaceX: 36, scroll: 'none' }),
      node('Box', { var: 'bowNameBox', x: 40, y: 418, width: 560, height: 40 }),
      node('Box', { var: 'cdBox', x: 60, y: 474, width: 250, height: 44 }),
      node('Box', { var: 'costBox', x: 330, y: 474, width: 250, height: 44 }),
      button({ var: 'openBtn', label: '開始狩獵', pays: true, centerX: 0, y: 540 }),
      node('Button', { var: 'photoBtn', skin: 'ui/career/btn_photo.png', x: 546, y: 100, width: 76, height: 76 }),
      node('Box', { var: 'hintBox', x: 30, y: 632, width: 580, height: 40 }),
    ]),
  ]),
  node('Sprite', { var: 'countView' }),
  iconButton('back', { var: 'closeBtn', x: 23, bottom: 28 }),
]);
