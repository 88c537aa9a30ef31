import { button, node, onPaper, skin, title } from '@/component/layout';
import { aboveGrowthPaper, growthPaper, HEAD, roundButton, ruleButton, tipButton } from '../layoutParts';

const column = <const Var extends string>(name: Var, x: number) =>
  node('Box', { var: name, x, y: 96, width: 190, height: 46 });

export default node('View', { width: 720 }, [
  growthPaper([
    node('Box', { var: 'levelBox', x: 36, y: 46, width: 230, height: 44 }),
    node('Box', { var: 'attackBg', x: 280, y: 46, width: 384, height: 44 }, [
      node('Box', { var: 'attackBox', x: 0, y: 0, width: 330, height: 44 }),
      skin('rule', { x: 338, y: 2, width: 40, height: 40 }),
    ]),
    skin('band', { x: 26, y: 96, width: 640, height: 46 }),
    column('ownBox', 40),
    column('inheritedBox', 240),
    column('crBox', 440),
    tipButton('attTip', 618, 99),
    node('Box', { var: 'skillBox', x: 34, y: 158, width: 96, height: 96 }),
    node('Box', { var: 'skillNameBox', x: 156, y: 154, width: 280, height: 32 }),
    node('Box', { var: 'costBox', x: 150, y: 188, width: 286, height: 72 }),
    button({ var: 'upgradeBtn', label: '升級', pays: 'each', x: 442, y: 166 }),
    title({ var: 'maxLabel', text: '禦靈已滿級', color: onPaper.warn, centerX: 50, y: 184, height: 40 }),
  ]),
  // Its plate of power hangs over the paper.
  node('Box', { var: 'showcaseBox', ...aboveGrowthPaper }),
  ruleButton(),
  roundButton('replaceBtn', 'ui/elf/button_change.png', '佈陣', HEAD + 84),
  roundButton('resetBtn', 'ui/elf/button_reset.png', '重生', HEAD + 178),
  roundButton('showElfBtn', 'ui/elf/button_show.png', '展示', HEAD + 272),
]);
