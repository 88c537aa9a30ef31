import { label, list, node, popupFrame, well } from '@/component/layout';
import { fontSize, ink, onPaper } from '@/component/layout/tokens';

/** A dot of the colour that the rows bear, and what it means. */
const legend = (color: string, text: string) =>
  node('HBox', { height: 28, space: 8, align: 'middle' }, [
    label({ text: '●', fontSize: fontSize.small, color, height: 28 }),
    label({ text, fontSize: fontSize.small, color: onPaper.soft, height: 28 }),
  ]);

export default popupFrame({ title: '選擇伺服器', height: 858 }, [
  node('List', { var: 'tabList', x: 22, y: 62, width: 174, height: 716, repeatX: 1, spaceY: 6, vScrollBarSkin: '' }),
  well({ x: 206, y: 62, width: 444, height: 716 }),
  list({ var: 'serverList', x: 212, y: 70, width: 432, height: 700, repeatX: 1, spaceY: 2 }),
  node('HBox', { centerX: 0, y: 796, height: 28, space: 44 }, [
    legend(onPaper.good, '流暢'),
    legend(onPaper.bad, '爆滿'),
    legend(ink[500], '維護'),
  ]),
]);
