import { backButton, button, gold, node, panel, title, veil } from '@/component/layout';

/** The table, and over it how the game has ended. */
export default node('View', { width: 720 }, [
  node('Image', {
    var: 'bg',
    skin: 'ui/bg/festival/removefloor_table.jpg',
    left: 0,
    bottom: 0,
    width: 720,
    height: 1580,
  }),
  node('Box', { centerX: 0, top: 18, width: 300, height: 62, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'levelLabel', fontSize: 32, color: gold[100], centerX: 0, y: 6, height: 50 }),
  ]),
  node('Box', { var: 'boardBox', left: 0, right: 0, top: 84, bottom: 0 }),
  backButton({ var: 'exitBtn', x: 28, bottom: 30 }),
  node('Box', { var: 'maskBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Sprite', { var: 'maskSp' }),
    node('Box', { var: 'resultBox', centerX: 0, centerY: -60, width: 600, height: 560 }, [
      panel({ x: 0, y: 0, width: 600, height: 560 }),
      node('Image', { var: 'resultImg', x: 34, y: 34, width: 532, height: 280 }),
      node('Sprite', { var: 'textSp', x: 40, y: 336, width: 520, height: 84 }),
      button({ var: 'leaveBtn', label: '退出', kind: 'secondary', centerX: -126, y: 444 }),
      button({ var: 'openBtn', centerX: 126, y: 444 }),
    ]),
  ]),
]);
