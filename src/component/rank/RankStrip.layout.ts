import { gold, iconButton, label, node, onDark, smallButton, title, veil } from '@/component/layout';

export default node('View', { width: 270 }, [
  node('Box', { var: 'bg', width: 270, top: 0, bottom: 0 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'titleLabel', fontSize: 24, color: gold[100], centerX: 0, y: 6, height: 38 }),
    node('Sprite', { var: 'rankPanel', x: 14, y: 50 }),
    label({ var: 'emptyLabel', fontSize: 24, color: onDark.soft, centerX: 0, visible: false }),
    smallButton({
      var: 'rankBtn',
      kind: 'secondary',
      label: '完整排行',
      width: 140,
      height: 44,
      labelSize: 21,
      centerX: 0,
      bottom: 16,
    }),
  ]),
  iconButton('stripHandle', { var: 'changeBtn', anchorX: 0.5, y: 4, width: 40, height: 40 }),
]);
