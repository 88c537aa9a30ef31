import { button, label, list, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '問答', height: 640 }, [
  node('Box', { var: 'headBox', x: 44, y: 62, width: 96, height: 96 }),
  node('Box', { var: 'descBox', x: 150, y: 62, width: 480, height: 110 }),
  list({ var: 'answerList', scroll: 'none', x: 56, y: 206, width: 560, height: 240, repeatX: 1, spaceY: 14 }),
  label({ var: 'restLabel', fontSize: 21, color: onPaper.soft, centerX: 0, y: 462, height: 32 }),
  label({
    var: 'hintLabel',
    text: '答對可得更多好感',
    fontSize: 23,
    color: onPaper.warn,
    centerX: 0,
    bottom: 62,
    height: 40,
  }),
  button({ var: 'nextBtn', label: '再來一題', centerX: 0, bottom: 46, visible: false }),
]);
