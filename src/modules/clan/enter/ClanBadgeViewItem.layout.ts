import { gold, label, node, row, skin } from '@/component/layout';

export default node('View', { width: 132, height: 132 }, [
  row({ x: 0, y: 0, width: 132, height: 132 }),
  node('Image', { var: 'badgeImg', x: 12, y: 10, width: 108, height: 108 }),
  skin('cellPicked', { var: 'pickedImg', x: 0, y: 0, width: 132, height: 132 }),
  node('Box', { var: 'usedMark', x: 24, y: 100, width: 84, height: 26 }, [
    skin('levelTag', { x: 0, y: 0, width: 84, height: 26 }),
    label({ text: '使用中', fontSize: 18, color: gold[100], width: 84, height: 26, align: 'center' }),
  ]),
]);
