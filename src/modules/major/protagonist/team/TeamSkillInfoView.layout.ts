import {
  backButton,
  bottomBar,
  button,
  heading,
  iconButton,
  label,
  list,
  node,
  onPaper,
  panel,
  scrollPanel,
  skin,
  title,
  well,
} from '@/component/layout';

const PANEL = { height: 452, bottom: 118 };
const FOOT = PANEL.bottom + PANEL.height;
const arrow = { width: 56, height: 56, anchorX: 0.5, anchorY: 0.5, bottom: FOOT + 24 };

export default node('View', { width: 720 }, [
  skin('page', { var: 'bg', width: 720, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'bgImg', keepsLast: true, x: 0, width: 720, height: 1100, bottom: FOOT - 80 }),
  node('Box', { var: 'stageBox', left: 0, right: 0, top: 0, bottom: FOOT }),
  list({ var: 'teamList', x: 10, width: 86, height: 526, bottom: FOOT + 100, margin: '4,0,4,0' }),
  iconButton('arrowRound', { var: 'leftBtn', ...arrow, x: 52, scaleX: -1 }),
  iconButton('arrowRound', { var: 'rightBtn', ...arrow, x: 668 }),
  node('Box', { x: 14, width: 692, ...PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    node('Box', { var: 'iconBg', x: 32, y: 28 }),
    title({ var: 'nameLabel', fontSize: 32, x: 154, y: 30, height: 48 }),
    node('Box', { var: 'usedImg', x: 552, y: 30, width: 108, height: 48, rotation: -6 }, [
      skin('doneMark', { x: 0, y: 0, width: 108, height: 48 }),
      title({ text: '使用中', fontSize: 24, color: onPaper.bad, centerX: 0, height: 48 }),
    ]),
    node('Box', { var: 'releaseTxt', x: 154, y: 88, width: 510, height: 36 }),
    scrollPanel({ var: 'descPanel', x: 36, y: 148, width: 620, height: 66 }, [
      node('Box', { var: 'descTxt', width: 620 }),
    ]),
    heading({ var: 'conditionLabel', text: '解鎖條件', left: 0, right: 0, y: 220 }),
    well({ x: 28, y: 262, width: 636, height: 132 }),
    list({ var: 'conditionList', x: 40, y: 268, width: 616, height: 120, repeatX: 2 }),
    title({ var: 'topLabel', text: '已升至滿級', fontSize: 30, color: onPaper.warn, centerX: 0, y: 262, height: 132 }),
    label({
      var: 'expLabel',
      text: '任意組合達成條件皆可升級',
      fontSize: 20,
      color: onPaper.warn,
      centerX: 0,
      y: 400,
      height: 32,
    }),
  ]),
  bottomBar([
    backButton(),
    button({ var: 'nextLevelBtn', kind: 'secondary', label: '下級預覽', x: 230, y: 18 }),
    button({ var: 'upgradeBtn', pays: 'each', x: 474, y: 18 }),
  ]),
]);
