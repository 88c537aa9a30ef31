import { gold, label, node, panel, skin, title } from '@/component/layout';

export default node('View', { width: 720, height: 262 }, [
  node('Sprite', { var: 'routeView' }),
  node('Box', { var: 'card', width: 420, height: 216, y: 20 }, [
    panel({ x: 0, y: 0, width: 420, height: 216 }),
    node('Image', { var: 'picture', x: 19, y: 19, width: 238, height: 178 }),
    skin('plate', { x: 44, y: -16, width: 190, height: 44 }),
    title({ var: 'nameLabel', color: gold[100], x: 44, y: -16, width: 190, height: 42, align: 'center' }),
    node('Sprite', { var: 'awardBox', x: 284, y: 34 }),
    label({ var: 'stateLabel', x: 266, y: 152, width: 140, height: 36, align: 'center', bold: true }),
  ]),
]);
