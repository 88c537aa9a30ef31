import { button, iconButton, list, node, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '治療夥伴', mark: '醫', height: 1030 }, [
  node('Box', { var: 'roleBg', x: 14, y: 14, width: 644, height: 402 }),
  node('Sprite', { var: 'barView', x: 76, y: 476, width: 520, height: 30 }),
  node('Sprite', { var: 'curePreBg', x: 76, y: 476 }),

  iconButton('arrow', { var: 'leftBtn', x: 38, y: 582, anchorX: 0.5, anchorY: 0.5, scaleX: -0.7, scaleY: 0.7 }),
  iconButton('arrow', { var: 'rightBtn', x: 634, y: 582, anchorX: 0.5, anchorY: 0.5, scaleX: 0.7, scaleY: 0.7 }),
  list({ var: 'warriorListView', scroll: 'x', x: 62, y: 530, width: 548, height: 108, repeatY: 1, spaceX: 12 }),

  well({ x: 24, y: 656, width: 624, height: 222 }),
  list({ var: 'itemListView', scroll: 'none', x: 36, y: 668, width: 250, height: 198, spaceY: 10 }),
  node('Box', { var: 'innerView', x: 312, y: 686, width: 104, height: 104 }),
  title({
    text: '輕點使用一份',
    fontSize: 19,
    color: onPaper.soft,
    x: 296,
    y: 802,
    width: 136,
    height: 30,
    align: 'center',
  }),
  node('Box', { var: 'desc', x: 436, y: 686, width: 196, height: 170 }),

  button({ var: 'batchBtn', label: '一鍵治療', pays: true, x: 226, y: 902 }),
  title({ var: 'txtView', fontSize: 26, color: onPaper.warn, centerX: 0, y: 920, height: 40 }),
]);
