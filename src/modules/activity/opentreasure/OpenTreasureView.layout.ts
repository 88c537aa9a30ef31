import { button, iconButton, list, node, popupFrame, skin } from '@/component/layout';

/** The map of nine pieces, what is known of the next clue, and the award. */
export default popupFrame({ title: '藏寶圖', mark: '寶', height: 1060 }, [
  iconButton('rule', { var: 'ruleBtn', x: 28, y: 20 }),
  node('Box', { var: 'timeBox', x: 100, y: 40, width: 472, height: 34 }),
  node('Image', { skin: 'ui/bg/treasure_board.png', x: 36, y: 84, width: 600, height: 600 }),
  list({ var: 'fragmentList', x: 48, y: 96, width: 576, height: 576, repeatX: 3, repeatY: 3, scroll: 'none' }),
  node('Box', { var: 'clueBox', x: 60, y: 696, width: 552, height: 44 }),
  skin('rowOwn', { x: 36, y: 750, width: 600, height: 132 }),
  node('Box', { var: 'awardBox', x: 64, y: 772, width: 544, height: 88 }),
  button({ var: 'receiveBtn', label: '領取寶藏', centerX: 0, y: 922 }),
  node('Box', { var: 'receivedImg', x: 336, y: 956, width: 0, height: 0, visible: false }),
]);
