/*
 * Places the partner's figure above a panel with the talk, the answers and the buttons. Later
 * nodes lie over earlier ones, so the panel covers the lower part of the body.
 */
import { button, iconButton, ink, list, node, panel, plate, skin, title, well } from '@/component/layout';

/**
 * The top edge of the panel. What belongs to the panel is placed from here, so a change moves it
 * all together, and the panel's height of 752 shrinks or grows to match.
 */
const PANEL = 380;

/**
 * The two buttons at the foot share one place, so only one of them should be visible at a time.
 * The answers end at 1020, just above the buttons at 1024.
 */
export default node('View', { width: 672, height: 1132 }, [
  skin('discHalo', { x: 336, y: 220, anchorX: 0.5, anchorY: 0.5, scaleX: 2, scaleY: 2 }),
  skin('disc', { x: 336, y: 220, anchorX: 0.5, anchorY: 0.5, scaleX: 2, scaleY: 2 }),
  node('Image', { var: 'body', x: -34, y: -11, width: 734, height: 872 }),
  panel({ var: 'bg', width: 672, height: 1132 - PANEL, anchorX: 0.5, centerX: 0, y: PANEL }),
  plate({ centerX: 0, y: PANEL - 30, width: 360, height: 62 }),
  node('Box', { var: 'levelBox', x: 172, y: PANEL - 24, width: 50, height: 50 }),
  title({
    var: 'nameLabel',
    fontSize: 28,
    color: '#F6E3AF',
    strokeColor: ink[900],
    x: 232,
    y: PANEL - 28,
    width: 270,
    height: 58,
  }),
  well({ x: 28, y: PANEL + 48, width: 616, height: 340 }),
  node('Box', { var: 'talkBox', x: 40, y: PANEL + 56, width: 592, height: 324 }),
  list({ var: 'answerList', scroll: 'none', x: 56, y: PANEL + 404, width: 560, height: 236, repeatX: 1, spaceY: 12 }),
  node('Box', { var: 'cdBg', x: 60, y: PANEL + 658, width: 250, height: 44 }),
  button({ var: 'nextBtn', label: '下個互動', x: 392, y: PANEL + 644 }),
  button({ var: 'returnBtn', label: '返回', kind: 'secondary', x: 392, y: PANEL + 644 }),
  iconButton('close', { var: 'closeBtn', x: 625, y: PANEL - 17 }),
]);
