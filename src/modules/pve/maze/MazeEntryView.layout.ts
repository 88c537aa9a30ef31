import {
  button,
  gold,
  heading,
  iconButton,
  node,
  onPaper,
  plate,
  popupFrame,
  smallButton,
  title,
  veil,
} from '@/component/layout';

export default popupFrame({ mark: '迷', height: 916 }, [
  node('Image', { var: 'picture', x: 24, y: 50, width: 624, height: 236 }),
  veil({ var: 'ratioBg', x: 24, y: 240, width: 624, height: 46 }),
  node('Sprite', { var: 'ratioView', x: 44, y: 240, width: 584, height: 46 }),
  smallButton({ var: 'infoBtn', kind: 'secondary', label: '成就', x: 524, y: 62 }),
  smallButton({ var: 'moreBtn', kind: 'secondary', label: '排行', x: 524, y: 122 }),

  node('Sprite', { var: 'rankView', x: 44, y: 298, width: 584, height: 126 }),

  heading({ text: '難度', x: 0, y: 432, width: 672 }),
  plate({ x: 100, y: 478, width: 472, height: 106 }),
  iconButton('arrowRound', { var: 'leftBtn', x: 88, y: 531, scaleX: -1, anchorX: 0.5, anchorY: 0.5 }),
  iconButton('arrowRound', { var: 'rightBtn', x: 584, y: 531, anchorX: 0.5, anchorY: 0.5 }),
  title({ var: 'typeLabel', fontSize: 36, color: gold[100], centerX: 0, y: 486, height: 50 }),
  node('Image', { var: 'gradeImg', x: 462, y: 492, width: 64, height: 64 }),
  node('Sprite', { var: 'powerView', x: 130, y: 538, width: 412, height: 36 }),

  heading({ text: '探索獎勵', x: 0, y: 600, width: 672 }),
  node('Box', { var: 'awardBox', x: 56, y: 648, width: 560, height: 88 }),
  node('Box', { var: 'cdBox', x: 0, y: 752, width: 672, height: 34 }),
  title({ var: 'stateLabel', fontSize: 24, color: onPaper.good, centerX: 0, y: 752, height: 34 }),

  button({ var: 'finishBtn', kind: 'secondary', label: '結束迷宮', x: 96, y: 808 }),
  button({ var: 'okBtn', label: '返回迷宮', x: 356, y: 808 }),
  button({ var: 'oneKeyBtn', kind: 'secondary', label: '掃蕩', x: 96, y: 808 }),
  button({ var: 'openBtn', label: '開啟迷宮', x: 356, y: 808 }),
]);
