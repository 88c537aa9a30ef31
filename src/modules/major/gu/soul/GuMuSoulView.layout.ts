import { bar, board, button, iconButton, node, panel, roundButton, smallButton } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

const [MARGIN, HEIGHT] = [14, 246];
const PAPER = 720 - 2 * MARGIN;

const care = <const Var extends string>(name: Var, picture: string, label: string, place: number) =>
  roundButton({
    var: name,
    skin: `ui/gu/btn_${picture}.png`,
    label,
    pays: true,
    right: 22,
    top: HEAD + 176 + place * 108,
  });

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/gu_nest_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Sprite', { var: 'lightBox' }),
  node('Sprite', { var: 'figureBox', x: 360 }),
  node('Sprite', { var: 'ballBox', x: 360 }),
  node('Box', { x: 20, width: 500, top: HEAD + 14, height: 92 }, [
    board({ x: 0, y: 0, width: 500, height: 92 }),
    node('Box', { var: 'stageBox', x: 28, y: 8, width: 380, height: 44 }),
    node('Box', { var: 'careBox', x: 28, y: 50, width: 380, height: 32 }),
    smallButton({ var: 'propBtn', kind: 'secondary', label: '加成', x: 374, y: 20, width: 100 }),
  ]),
  iconButton('rule', { var: 'ruleBtn', right: 22, top: HEAD + 24 }),
  roundButton({ var: 'previewBtn', skin: 'ui/gu/btn_award.png', label: '境界預覽', x: 22, top: HEAD + 126 }),
  care('eatBtn', 'eat', '餵食', 0),
  care('bathBtn', 'bath', '沐浴', 1),
  care('playBtn', 'play', '玩耍', 2),
  node('Sprite', { var: 'bubbleBox', x: 360 }),
  node('Box', { var: 'paperBox', x: MARGIN, width: PAPER, bottom: FOOT, height: HEIGHT }, [
    panel({ x: 0, y: 0, width: PAPER, height: HEIGHT }),
    bar({ var: 'expBar', x: 60, y: 28, width: PAPER - 120, height: 30 }),
    node('Box', { var: 'costBox', x: 60, y: 74, width: PAPER - 180, height: 40 }),
    iconButton('plus', { var: 'addBtn', x: PAPER - 110, y: 72, width: 44, height: 44 }),
    button({ var: 'trainBtn', label: '化靈', pays: 'each', x: 92, y: 134 }),
    button({ var: 'autoBtn', kind: 'secondary', label: '自動化靈', pays: true, x: 380, y: 134 }),
    button({ var: 'cancelBtn', kind: 'secondary', label: '停止', x: (PAPER - 220) / 2, y: 134 }),
    button({ var: 'upgradeBtn', label: '突破', pays: true, x: (PAPER - 260) / 2, y: 134, width: 260 }),
  ]),
]);
