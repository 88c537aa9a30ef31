import { bar, button, iconButton, node, onPaper, panel, smallButton, title } from '@/component/layout';
import { FOOT, filling } from '../layoutParts';

const [MARGIN, HEIGHT] = [14, 424];
const PAPER = 720 - 2 * MARGIN;

const line = <const Var extends string>(name: Var, y: number, height = 36) =>
  node('Box', { var: name, x: 34, y, width: 470, height });

export default node('View', { ...filling }, [
  node('Sprite', { var: 'bodyBox', x: 360 }),
  node('Box', { var: 'paperBox', x: MARGIN, width: PAPER, bottom: FOOT, height: HEIGHT }, [
    panel({ x: 0, y: 0, width: PAPER, height: HEIGHT }),
    line('nameBox', 24, 46),
    iconButton('rule', { var: 'moodTipBtn', y: 78, width: 36, height: 36 }),
    smallButton({ var: 'renameBtn', kind: 'secondary', label: '改名', y: 22, width: 92 }),
    line('moodBox', 78),
    line('effectBox', 118),
    smallButton({ var: 'levelBtn', kind: 'secondary', label: '等級獎勵', x: PAPER - 174, y: 22, width: 140 }),
    smallButton({ var: 'inviteBtn', kind: 'secondary', label: '收到邀請', x: PAPER - 174, y: 92, width: 140 }),
    node('Box', { var: 'levelBox', x: 34, y: 172, width: 86, height: 34 }),
    bar({ var: 'expBar', x: 124, y: 176, width: 330 }),
    node('Box', { var: 'countBox', x: 470, y: 172, width: 188, height: 34 }),
    title({
      text: '邀請其他玩家的蠱母才可培育靈蠱',
      fontSize: 21,
      color: onPaper.soft,
      centerX: 0,
      y: 224,
      height: 36,
    }),
    button({ var: 'bornBtn', label: '培育', x: 74, y: 272, width: 250 }),
    button({ var: 'rumorBtn', kind: 'secondary', label: '傳聞', x: 368, y: 272, width: 250 }),
  ]),
]);
