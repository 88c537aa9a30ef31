import { button, popupFrame, scrollPanel, tabBar, well } from '@/component/layout';

export default popupFrame({ title: '公告', width: 672, height: 900 }, [
  tabBar({ x: 34, y: 58, width: 604, hScrollBarSkin: '' }),
  well({ x: 28, y: 118, width: 616, height: 656 }),
  scrollPanel({ var: 'textPanel', x: 52, y: 138, width: 568, height: 616 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, bottom: 34 }),
]);
