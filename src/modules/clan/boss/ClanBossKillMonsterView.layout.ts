import { button, gold, iconButton, label, node, onPaper, panel, roundButton, title } from '@/component/layout';

const HEAD = 84;
/** The panel above the bar at the foot. */
const [FOOT, PANEL] = [122, 318];

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/clan_boss_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Image', { skin: 'clan/boss/stand.png', x: 0, bottom: FOOT + PANEL - 30, width: 720, height: 264 }),
  node('Image', {
    var: 'bossImg',
    x: 360,
    bottom: FOOT + PANEL + 70,
    width: 600,
    height: 560,
    anchorX: 0.5,
    anchorY: 1,
    mouseEnabled: false,
  }),
  node('Sprite', { var: 'rankBox', x: 12, top: HEAD + 16 }),
  roundButton({ var: 'awardBtn', skin: 'clan/round_box.png', label: '個人獎勵', right: 16, top: HEAD + 16 }),
  roundButton({ var: 'rankBtn', skin: 'clan/round_podium.png', label: '仙盟排行', right: 16, top: HEAD + 122 }),
  iconButton('rule', { var: 'ruleBtn', right: 29, top: HEAD + 232 }),
  node('Box', { x: 0, bottom: FOOT + PANEL + 10, width: 720, height: 98 }, [
    node('Sprite', { var: 'skillList', x: 190, y: 4 }),
  ]),
  node('Box', { x: 14, bottom: FOOT, width: 692, height: PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL }),
    title({ var: 'nameLabel', fontSize: 32, x: 30, y: 22, height: 42 }),
    label({ var: 'recommendText', bold: true, color: onPaper.good, right: 30, y: 26, height: 36 }),
    label({ var: 'textView', color: onPaper.soft, x: 30, y: 68, width: 632, height: 32 }),
    title({ text: '挑戰獎勵', fontSize: 24, x: 30, y: 112, height: 34 }),
    node('Box', { var: 'awardBox', x: 30, y: 152, width: 290, height: 88 }),
    button({ var: 'attackBtn', label: '挑戰', x: 394, y: 140 }),
    label({ var: 'cdLabel', color: onPaper.soft, centerX: 158, y: 238, height: 44 }),
    title({ var: 'hurtLabel', fontSize: 20, color: gold[700], x: 30, y: 256, height: 30 }),
  ]),
]);
