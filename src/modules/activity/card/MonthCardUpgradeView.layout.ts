/*
 * Stacks the card's picture, a box for the gains, a box for the cost and the paying button; the
 * view fills the two boxes.
 */
import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '月卡升級', mark: '月', width: 600, height: 744 }, [
  node('Image', { skin: 'gift/card_month.png', centerX: 0, y: 62, width: 352, height: 221 }),
  node('Box', { var: 'rowsBox', x: 50, y: 298, width: 500 }),
  node('Box', { var: 'costBox', x: 50, y: 468, width: 500 }),
  button({ var: 'upgradeBtn', label: '升級', pays: true, centerX: 0, bottom: 40 }),
]);
