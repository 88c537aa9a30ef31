import { button, gold, label, node, onPaper, plate, title, veil, well } from '@/component/layout';
import { FOOT, HEAD, paperBox, roundButton, ruleButton } from '../layoutParts';

const PAPER = 340;

export default node('View', { width: 720 }, [
  node('Image', { var: 'groundView', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { x: 360, bottom: 880, width: 0, height: 0 }, [
    node('Image', { var: 'scrollView', width: 560, height: 400, anchorX: 0.5, anchorY: 0.5 }),
  ]),
  node('Box', { centerX: 0, bottom: FOOT + PAPER + 44, width: 620, height: 92 }, [
    veil({ x: 0, y: 0, width: 620, height: 92 }),
    node('Box', { var: 'firstLine', x: 16, y: 10, width: 588, height: 36 }),
    node('Box', { var: 'secondLine', x: 16, y: 46, width: 588, height: 36 }),
  ]),
  ruleButton(),
  node('Box', { var: 'glowBox', right: 52, top: HEAD + 122, width: 0, height: 0 }),
  roundButton('treasureLevelBtn', 'ui/elf/button_advanced.png', '高級尋蹤', HEAD + 84),
  paperBox(PAPER, [
    plate({ centerX: 0, y: -24, width: 320, height: 58 }),
    title({ var: 'nameLabel', fontSize: 28, color: gold[100], centerX: 0, y: -24, height: 56 }),
    node('Box', { var: 'introBox', x: 50, y: 48, width: 592, height: 84 }),
    well({ x: 30, y: 144, width: 396, height: 160 }),
    label({
      text: '可能獲得',
      fontSize: 20,
      color: onPaper.soft,
      x: 30,
      y: 154,
      width: 396,
      height: 30,
      align: 'center',
    }),
    node('Box', { var: 'awardBox', x: 42, y: 196, width: 372, height: 88 }),
    node('Box', { var: 'countBox', x: 442, y: 160, width: 220, height: 36 }),
    button({ var: 'pathBtn', x: 442, y: 216 }),
    button({ var: 'receiveBtn', label: '領取獎勵', x: 442, y: 216 }),
    label({
      var: 'endLabel',
      text: '今日任務次數已用完，每日0點重置',
      color: onPaper.warn,
      wordWrap: true,
      leading: 8,
      align: 'center',
      x: 440,
      y: 212,
      width: 226,
      height: 80,
    }),
  ]),
]);
