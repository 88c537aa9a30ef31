import { button, iconButton, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '境界預覽', mark: '蠱', height: 920 }, [
  node('Box', { var: 'pageBox', x: 24, y: 52, width: 624, height: 508 }),
  iconButton('arrow', { var: 'leftBtn', x: 78, y: 290, scaleX: -1 }),
  iconButton('arrow', { var: 'rightBtn', x: 594, y: 290 }),
  well({ x: 24, y: 572, width: 624, height: 214 }),
  node('Box', { var: 'captionBox', x: 44, y: 586, width: 584, height: 34 }),
  node('Box', { var: 'attrBox', x: 56, y: 630 }),
  node('Box', { var: 'noteBox', x: 40, y: 742, width: 592, height: 32 }),
  button({ var: 'pathBtn', label: '獲取途徑', x: 226, y: 810 }),
]);
