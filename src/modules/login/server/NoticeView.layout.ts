import { button, iconButton, node, panel, scrollPanel, tabBar, titleBoard, well } from '@/component/layout';

export default node('View', { width: 672, height: 1140 }, [
  panel({ var: 'bg', width: 672, height: 1140, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  // The picture that is there already, with the whole name of the game: nobody waits for another one before the login.
  node('Panel', { x: 28, y: 28, width: 616, height: 376, mouseEnabled: false }, [
    node('Image', { var: 'banner', x: 0, y: -171, width: 616, height: 1352 }),
  ]),
  titleBoard({ title: '公告', mark: '告' }),
  tabBar({ x: 34, y: 420, width: 604, hScrollBarSkin: '' }),
  well({ x: 28, y: 480, width: 616, height: 534 }),
  scrollPanel({ var: 'textPanel', x: 52, y: 500, width: 568, height: 494 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, bottom: 34 }),
  iconButton('close', { var: 'closeBtn', x: 625, y: -17 }),
]);
