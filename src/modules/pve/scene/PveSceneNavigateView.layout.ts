import { fontSize, iconButton, label, node, onPaper, panel, titleBoard, well } from '@/component/layout';

/** Its size follows the map, so its parts keep to its edges. */
export default node('View', { width: 680, height: 860 }, [
  panel({ var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
  titleBoard({}),
  well({ var: 'contentBg', left: 26, right: 26, top: 62, bottom: 66 }),
  node('Panel', { var: 'container', hScrollBarSkin: '', vScrollBarSkin: '' }),
  label({
    var: 'tipView',
    text: '拖動小地圖可查看地形全貌',
    fontSize: fontSize.small,
    color: onPaper.soft,
    centerX: 0,
    bottom: 24,
    height: 30,
  }),
  iconButton('close', { var: 'closeBtn', right: -15, y: -17 }),
]);
