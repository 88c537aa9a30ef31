import { iconButton, label, node, onPaper, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '獲獎名單', mark: '榜', height: 930 }, [
  node('Box', { var: 'headBox', x: 40, y: 62, width: 592, height: 44 }),
  well({ x: 30, y: 114, width: 612, height: 712 }),
  node('Sprite', { var: 'nameSp', x: 40, y: 125 }),
  iconButton('arrowRound', { var: 'frontBtn', x: 230, bottom: 28, scaleX: -1 }),
  label({ var: 'pageLabel', fontSize: 26, color: onPaper.text, centerX: 0, bottom: 36, height: 36 }),
  iconButton('arrowRound', { var: 'nextBtn', x: 442, bottom: 28 }),
]);
