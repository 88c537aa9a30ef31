import { backButton, button, node, panel } from '@/component/layout';
import { skipButton } from '../preLoginPage';

/** The table, and over it how the game has ended. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/festival/removefloor_table.jpg', bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'boardBox', left: 0, right: 0, top: 84, bottom: 0 }),
  backButton({ var: 'exitBtn', x: 28, bottom: 30 }),
  skipButton(),
  node('Box', { var: 'maskBox', left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
    node('Sprite', { var: 'maskSp' }),
    node('Box', { centerX: 0, centerY: -60, width: 600, height: 500 }, [
      panel({ x: 0, y: 0, width: 600, height: 500 }),
      node('Image', { skin: 'ui/removefloor/lost.png', x: 34, y: 34, width: 532, height: 280 }),
      node('Box', { var: 'textSp', x: 40, y: 322, width: 520, height: 60 }),
      button({ var: 'resetBtn', label: '重新開始', centerX: 0, y: 394 }),
    ]),
  ]),
]);
