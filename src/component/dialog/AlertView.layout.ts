/*
 * Declares the parts of the dialogue that its view fills; the view also sets the final height and
 * places most parts below each other.
 */
import { button, checkBox, list, node, popupFrame, scrollPanel, skin, title } from '@/component/layout';
import { seal } from '@/component/layout/tokens';

/**
 * The list and the mark start hidden, as only a question with items can show them.
 */
export default popupFrame({ title: '提示', mark: '市', width: 600, height: 360 }, [
  scrollPanel({ var: 'textPanel', x: 45, y: 92, width: 510, height: 100 }),
  list({ var: 'itemList', visible: false, spaceX: 12, spaceY: 12 }),
  node('Box', { var: 'receivedMark', visible: false, centerX: 0, width: 132, height: 52, rotation: -6 }, [
    skin('doneMark', { left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: '已領取', fontSize: 27, color: seal[500], centerX: 0, centerY: 0 }),
  ]),
  checkBox({ var: 'checkBox', centerX: 0 }),
  button({ var: 'cancelBtn', kind: 'secondary', x: 50, bottom: 58 }),
  button({ var: 'yesBtn', x: 330, bottom: 58 }),
]);
