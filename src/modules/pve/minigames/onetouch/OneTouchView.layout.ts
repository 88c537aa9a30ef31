/*
 * Frames the drawing game, with empty places for the rule and the board above the reset button.
 */
import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '一筆劃', height: 884 }, [
  node('Box', { var: 'ruleBox', centerX: 0, y: 58, width: 600, height: 44 }),
  node('Sprite', { var: 'boardBox', x: 12, y: 112 }),
  button({ var: 'resetBtn', label: '重置', kind: 'secondary', centerX: 0, y: 780 }),
]);
