import { iconButton, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '獲獎名單', mark: '榜', height: 900 }, [
  node('Box', { var: 'headBox', x: 40, y: 78, width: 592, height: 40 }),
  node('Sprite', { var: 'nameSp', x: 48, y: 136 }),
  iconButton('arrowRound', { var: 'frontBtn', x: 230, bottom: 34, scaleX: -1 }),
  label({ var: 'pageLabel', fontSize: 26, color: onPaper.text, centerX: 0, bottom: 42, height: 36 }),
  iconButton('arrowRound', { var: 'nextBtn', x: 442, bottom: 34 }),
]);
