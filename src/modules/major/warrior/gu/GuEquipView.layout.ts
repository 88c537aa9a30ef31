import { heading, iconButton, node, onPaper, roundButton, scrollPanel, title, well } from '@/component/layout';
import { warriorPage } from '../layoutParts';

export default warriorPage(
  { height: 400 },
  {
    scene: [roundButton({ var: 'guBtn', skin: 'ui/warrior/round_gu.png', label: '靈蠱', right: 20, y: 18 })],
    paper: [
      heading({ text: '靈蠱連結', fontSize: 26, x: 90, width: 512, y: 44 }),
      iconButton('rule', { var: 'ruleBtn', x: 614, y: 34 }),
      well({ x: 20, y: 92, width: 652, height: 240 }),
      scrollPanel({ var: 'guPanel', scroll: 'x', x: 24, y: 96, width: 644, height: 232 }, [
        node('Sprite', { var: 'panelSp', x: 0, y: 0 }),
      ]),
      title({
        text: '連結的夥伴擁有靈蠱全屬性及技能的加成',
        fontSize: 22,
        color: onPaper.good,
        centerX: 0,
        y: 340,
        height: 36,
      }),
    ],
    foot: [],
  },
);
