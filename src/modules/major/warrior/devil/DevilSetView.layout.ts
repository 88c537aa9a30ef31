import { iconButton, node } from '@/component/layout';
import { gearSheet, SHEET } from '../layoutParts';
import { FOOT, HEAD } from './layoutParts';

/** Of the hero's name, over the ring. */
const NAME = 58;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  // Its platform lies under the hero's feet.
  node('Image', { skin: 'ui/bg/devil_set_bg.jpg', x: 0, bottom: 44, width: 720, height: 1580 }),
  gearSheet({ text: '魄晶升級', bottom: FOOT + 4 }),
  node('Sprite', { var: 'linkView', mouseEnabled: false }),
  // The plate of power hangs over the panel.
  node('Box', { var: 'showBox', left: 0, right: 0, top: HEAD + NAME, bottom: FOOT + SHEET }),
  node('Sprite', { var: 'ringView' }),
  node('Box', { var: 'nameBox', centerX: 0, top: HEAD + 14, width: 420, height: 46 }),
  node('Box', { var: 'chainBox', right: 18, top: HEAD + 14, width: 112, height: 134 }),
  iconButton('rule', { var: 'ruleBtn', left: 20, top: HEAD + 14 }),
]);
