/*
 * Lays out the preview popup from top to bottom: picture, skill, story and the ways to get the
 * card. frame has the same place and size as showBox and comes after it, so its border lies over
 * the picture. The links start at 20 and the button at 424, which leaves room for the 390 that
 * GuPreView gives them.
 */
import { button, heading, label, node, onPaper, popupFrame, skin, well } from '@/component/layout';

export default popupFrame({ title: '靈蠱預覽', mark: '蠱', height: 1040 }, [
  node('Box', { var: 'showBox', x: 20, y: 50, width: 632, height: 500 }),
  skin('cardFrame0', { var: 'frame', x: 20, y: 50, width: 632, height: 500 }),
  node('Box', { var: 'typeBox', x: 558, y: 74, width: 72, height: 72 }),
  heading({ text: '靈蠱技能', x: 20, width: 632, y: 564 }),
  node('Box', { var: 'skillBox', x: 44, y: 612, width: 96, height: 96 }),
  node('Box', { var: 'nameBox', x: 158, y: 608, width: 470, height: 40 }),
  node('Box', { var: 'descBox', x: 158, y: 650, width: 470, height: 62 }),
  well({ x: 32, y: 726, width: 608, height: 140 }),
  node('Box', { var: 'storyBox', x: 56, y: 740, width: 560, height: 112 }),
  node('Box', { x: 32, y: 882, width: 608, height: 124 }, [
    well({ x: 0, y: 0, width: 608, height: 124 }),
    label({ text: '獲取途徑', color: onPaper.soft, x: 20, y: 14, height: 36 }),
    node('Box', { var: 'pathSp', x: 20, y: 56, height: 56 }),
    button({ var: 'pathBtn', label: '獲取', x: 424, y: 22, width: 168 }),
  ]),
]);
