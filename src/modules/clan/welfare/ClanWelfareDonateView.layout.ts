import { label, list, node, onDark, onPaper, panel, skin } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Box', { var: 'headBox', left: 0, right: 0, top: 84, bottom: 772 }),
  node('Box', { var: 'recordBox', x: 136, bottom: 786, width: 564, height: 116 }),
  node('Box', { x: 14, bottom: 122, width: 692, height: 650 }, [
    panel({ x: 0, y: 0, width: 692, height: 650 }),
    node('Box', { var: 'scoreView', x: 22, y: 14, width: 112, height: 122 }, [
      node('Image', { skin: 'clan/score.png', x: 0, y: 0, width: 112, height: 104 }),
      skin('levelTag', { x: 16, y: 94, width: 80, height: 28 }),
      label({
        var: 'scoreLabel',
        bold: true,
        color: onDark.number,
        x: 16,
        y: 94,
        width: 80,
        height: 28,
        align: 'center',
      }),
    ]),
    node('Sprite', { var: 'barBox', x: 136, y: 26 }),
    label({
      text: '每檔每日均可捐獻一次，累計貢獻進度次日0點重置',
      fontSize: 20,
      color: onPaper.soft,
      centerX: 0,
      y: 146,
      height: 30,
    }),
    list({ var: 'listView', x: 18, y: 184, width: 656, height: 446, margin: '2,2,2,2', spaceY: 8 }),
  ]),
]);
