import {
  backButton,
  board,
  bottomBar,
  button,
  gold,
  iconButton,
  node,
  onDark,
  plate,
  title,
  titleBar,
  veil,
} from '@/component/layout';

/** Of every board. The puzzle has its pieces below it. */
const SIDE = 648;
const AWARDS = { bottom: 118, height: 104 };

/** `playBox` holds the board, with the clock above it. It gets its place from the view. */
export default node('View', { width: 720 }, [
  node('Sprite', { var: 'pictureBox' }),
  titleBar({}, [node('Box', { var: 'timeBox', right: 20, y: 41, width: 1, height: 1 })]),
  node('Box', { var: 'playBox', centerX: 0, y: 170, width: SIDE, height: SIDE }, [
    plate({ x: 6, y: -70, width: 170, height: 58 }),
    title({
      var: 'clockLabel',
      x: 6,
      y: -70,
      width: 170,
      align: 'center',
      height: 58,
      fontSize: 38,
      color: onDark.number,
    }),
    node('Sprite', { var: 'infoBg', x: 0, y: 0 }),
    node('Box', { var: 'darkBg', x: 0, y: 0, width: SIDE, height: SIDE }, [
      node('Sprite', { var: 'shade', x: 0, y: 0 }),
      veil({ x: 14, centerY: 96, width: SIDE - 28, height: 96 }),
      node('Box', { var: 'ruleBox', centerX: 0, centerY: 75, width: SIDE - 60, height: 38 }),
      node('Box', { var: 'goalBox', centerX: 0, centerY: 117, width: SIDE - 60, height: 38 }),
      button({ var: 'startBtn', label: '開始遊戲', centerX: 0, centerY: -40, width: 260, height: 84 }),
    ]),
    node('Sprite', { var: 'countBox', x: SIDE / 2, y: SIDE / 2 }),
  ]),
  node('Box', { var: 'awardBg', centerX: 0, width: SIDE, ...AWARDS }, [
    board({ x: 0, y: 0, width: SIDE, height: AWARDS.height }),
    title({ text: '獲勝獎勵', fontSize: 24, color: gold[100], x: 26, y: 0, height: AWARDS.height }),
    node('Box', { var: 'awardBox', x: 138, y: 16, width: 210, height: 72 }),
    node('Box', { var: 'cdBg', right: 26, y: 30, width: 230, height: 44 }),
    node('Box', { var: 'usedBox', right: 74, y: 30, width: 216, height: 44 }),
    iconButton('rule', { var: 'remindBtn', right: 18, y: 29, width: 46, height: 46 }),
  ]),
  bottomBar([backButton()]),
]);
