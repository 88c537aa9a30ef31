/*
 * Lays out the box screen: the beams, figure, texts and buttons on the painting, with the rule
 * button and the bottom bar outside it. The view fills the empty sprites by their `var` names.
 */
import {
  backButton,
  bottomBar,
  button,
  gold,
  iconButton,
  ink,
  label,
  node,
  onDark,
  painting,
  title,
} from '@/component/layout';
import { onPainting } from '../layoutParts';

const rim = { strokeColor: ink[900], centerX: 0 };
/**
 * Anchored at the middle of its foot, so that a rotation swings the beam about (360, 894) while
 * the foot stays put. Upright, its top is at 894 - 760 = 134.
 */
const beam = { skin: 'ui/bg/thousand_beam.png', width: 200, height: 760, x: 360, y: 894, anchorX: 0.5, anchorY: 1 };

export default node('View', { width: 720 }, [
  painting(),
  onPainting([
    node('Image', { var: 'leftLight', ...beam }),
    node('Image', { var: 'leftLightTwo', ...beam, alpha: 0.6 }),
    node('Image', { var: 'rightLight', ...beam }),
    node('Image', { var: 'rightLightTwo', ...beam, alpha: 0.6 }),
    node('Sprite', { var: 'pointView' }),
    node('Sprite', { var: 'figureBox', x: 360, y: 600 }),
    title({ var: 'title', text: '千機寶匣', fontSize: 84, color: gold[100], stroke: 10, ...rim, y: 70, height: 104 }),
    label({ text: '百次十連任你挑，只帶走最好的一次', fontSize: 26, color: onDark.text, stroke: 4, ...rim, y: 180 }),
    node('Sprite', { var: 'timeBg', x: 360, y: 256 }),
    node('Box', { var: 'bgSp', x: 390, y: 1014, width: 240, height: 34 }),
    button({ var: 'resultBtn', label: '選擇結果', kind: 'secondary', x: 90, y: 1056, width: 240 }),
    button({ var: 'lotteryBtn', label: '十連召喚', pays: true, x: 390, y: 1056, width: 240 }),
  ]),
  iconButton('rule', { var: 'ruleBtn', right: 24, top: 24 }),
  bottomBar([backButton()]),
]);
