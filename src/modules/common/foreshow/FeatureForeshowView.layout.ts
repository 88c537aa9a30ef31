/*
 * Lays out a popup with a picture, a name, conditions, awards and a button. The sprites are empty
 * here and drawn by the view, which also gives awardBox its y, since that depends on the number of
 * conditions.
 */
import { button, heading, list, node, popupFrame, title, well } from '@/component/layout';

/**
 * tipSp lies over receiveBtn, so its mouse events are off and clicks reach the button.
 */
export default popupFrame({ title: '功能預告', mark: '預', height: 930 }, [
  node('Sprite', { var: 'bgSp', x: 28, y: 64 }),
  title({ var: 'nameLabel', fontSize: 40, centerX: 0, y: 396, height: 52 }),
  heading({ text: '開啟條件', centerX: 0, width: 300, y: 482 }),
  node('Sprite', { var: 'infoSp', x: 28, y: 528 }),
  node('Box', { var: 'awardBox', x: 28, width: 616, height: 190 }, [
    heading({ text: '預覽獎勵', centerX: 0, width: 300, y: 0 }),
    well({ x: 0, y: 42, width: 616, height: 100 }),
    list({ var: 'awardList', scroll: 'none', centerX: 0, y: 57, height: 70, repeatY: 1, spaceX: 10 }),
  ]),
  button({ var: 'receiveBtn', label: '領取', centerX: 0, bottom: 40 }),
  node('Sprite', { var: 'tipSp', centerX: 0, bottom: 40, width: 220, height: 76, mouseEnabled: false }),
]);
