/*
 * Lays out the popup of the day's choice: jade on the left, the list of awards on the right, a
 * text and one button below. `maskImg` and `bgEffect` have no position here, because the view
 * moves them from side to side. They come after both boxes, so they are drawn over them.
 */
import { button, list, node, popupFrame, skin, title, well } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

/**
 * Shared by both sides: they reach from 0 to 296 and from 320 to 616, which fills the box of 616.
 */
const SIDE = { y: 66, width: 296, height: 420 };

export default popupFrame({ title: '選擇獎勵', mark: '閒', height: 760 }, [
  node('Box', { var: 'boxBg', x: 28, y: 0, width: 616, height: 620 }, [
    node('Box', { var: 'leftBg', x: 0, ...SIDE }, [
      well({ left: 0, right: 0, top: 0, bottom: 0 }),
      title({ text: '領取靈玉', fontSize: 30, centerX: 0, y: 20 }),
      skin('wareDisc', { centerX: 0, y: 100, width: 210, height: 210 }),
      node('Sprite', { var: 'globView', x: SIDE.width / 2, y: 204 }),
      title({ var: 'globLabel', fontSize: 44, color: onPaper.number, centerX: 0, y: 332 }),
    ]),
    node('Box', { var: 'rightBg', x: 320, ...SIDE }, [
      well({ left: 0, right: 0, top: 0, bottom: 0 }),
      title({ text: '一鍵完成', fontSize: 30, centerX: 0, y: 20 }),
      list({ var: 'awardList', x: 24, y: 76, width: 252, height: 326, repeatX: 3, spaceX: 16, spaceY: 12 }),
    ]),
    node('Image', { var: 'maskImg' }),
    node('Image', { var: 'bgEffect' }),
    node('Box', { var: 'descBox', x: 3, y: 506, width: 610, height: 96 }),
  ]),
  button({ var: 'selectBtn', label: '領取', centerX: 0, bottom: 40 }),
]);
