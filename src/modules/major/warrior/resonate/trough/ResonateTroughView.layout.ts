/*
 * Places the platform's scene above a sheet of paper near the foot of the screen. There are two
 * such papers, `descImg` with the price of activation and `listBg` with the slots, and the view
 * shows one of them at a time. It then moves `scene` to that paper's upper edge, which is why the
 * parts of the scene have negative heights for what stands above the paper.
 */
import { button, heading, iconButton, list, node, panel, title, veil } from '@/component/layout';

const FOOT = 120;
const centred = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Both papers share their side, width and foot, so the height alone settles where the upper edge
 * lies. The view adds `bottom` and `height` to find it, and a paper placed by `y` instead would
 * break that sum.
 */
const paper = (height: number) => ({ x: 14, width: 692, bottom: FOOT, height });

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  // Its own point is the middle of the paper's upper edge.
  node('Sprite', { var: 'scene', x: 360, height: 0 }, [
    node('Sprite', { var: 'platform', y: -216 }, [
      node('Image', { skin: 'ui/bg/resonate_trough_bg.jpg', x: -360, y: -1100, width: 720, height: 1900 }),
      node('Image', { var: 'bgLight', skin: 'warrior/resonate/light.png', y: -330, ...centred }),
      node('Image', { var: 'columnImg', skin: 'warrior/resonate/column.png', x: -65, y: -312 }),
      node('Image', { var: 'ball', skin: 'warrior/resonate/pearl.png', y: -330, ...centred }),
    ]),
    veil({ x: -330, y: -80, width: 660, height: 72 }),
    node('Box', { var: 'descBg', x: -320, y: -80, width: 640, height: 72 }),
  ]),
  node('Box', { var: 'itemBox', x: 20, y: 104, width: 176, height: 40 }),
  node('Box', { var: 'descImg', ...paper(240) }, [
    panel({ x: 0, y: 0, width: 692, height: 240 }),
    heading({ text: '共鳴臺', x: 0, width: 692, y: 30 }),
    node('Box', { var: 'costBox', x: 32, y: 82, width: 628, height: 36 }),
    button({ var: 'activateBtn', label: '啟動共鳴臺', pays: true, centerX: 0, y: 130, width: 260 }),
  ]),
  node('Box', { var: 'listBg', ...paper(416) }, [
    panel({ x: 0, y: 0, width: 692, height: 416 }),
    node('Box', { var: 'talentImg', x: 32, y: 26, width: 190, height: 48 }),
    node('Box', { var: 'fosterImg', x: 226, y: 26, width: 190, height: 48 }),
    title({ var: 'troughView', fontSize: 24, right: 134, y: 26, height: 48 }),
    iconButton('plus', { var: 'addBtn', right: 82, y: 29, width: 42, height: 42 }),
    iconButton('rule', { var: 'troughImg', right: 28, y: 29, width: 42, height: 42 }),
    list({ var: 'warriorList', x: 22, y: 78, width: 650, height: 320, repeatX: 2 }),
  ]),
]);
