import { button, iconButton, node, panel, scrollPanel, tabBar, titleBoard, well } from '@/component/layout';

export default node('View', { width: 672, height: 980 }, [
  panel({ var: 'bg', width: 672, height: 980, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  // A strip of the picture that is there already: nobody waits for another one before the login.
  node('Panel', { x: 12, y: 12, width: 648, height: 216, mouseEnabled: false }, [
    node('Image', { var: 'banner', x: -36, y: -365, width: 720, height: 1580 }),
  ]),
  titleBoard({ title: '公告', mark: '告' }),
  tabBar({ x: 34, y: 244, width: 604, hScrollBarSkin: '' }),
  well({ x: 28, y: 304, width: 616, height: 550 }),
  scrollPanel({ var: 'textPanel', x: 52, y: 324, width: 568, height: 510 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, bottom: 34 }),
  iconButton('close', { var: 'closeBtn', x: 625, y: -17 }),
]);
