/*
 * Lays out the popup with the star conditions: a title on a band, an empty sprite that the view
 * draws the stars into, a line for the countdown, and two buttons at equal distance from the
 * middle.
 */
import { board, button, gold, label, node, onDark, title } from '@/component/layout';

export default node('View', { width: 600, height: 430 }, [
  board({ var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { skin: 'ui/bg/gu_tower_band.png', x: 12, y: 12, width: 576, height: 92 }),
  title({ text: '星級條件', fontSize: 40, color: gold[100], centerX: 0, y: 24, height: 66 }),
  node('Sprite', { var: 'starsView', x: 96, y: 146 }),
  label({ var: 'countLabel', fontSize: 20, color: onDark.soft, centerX: 0, y: 282, height: 32 }),
  button({ var: 'formationBtn', label: '佈陣', kind: 'secondary', centerX: -126, bottom: 28 }),
  button({ var: 'attackBtn', label: '立即戰鬥', centerX: 126, bottom: 28 }),
]);
