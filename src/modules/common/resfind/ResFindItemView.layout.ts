import { node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 285, height: 232 }, [
  row({ var: 'bg', x: 0, y: 0, width: 285, height: 232 }),
  title({ var: 'nameLabel', fontSize: 26, color: onPaper.text, centerX: 0, y: 18 }),
  node('Sprite', { var: 'textView' }),
  smallButton({ var: 'resBtn', width: 150, centerX: 0, bottom: 20 }),
  node('Box', { var: 'foundView', width: 130, height: 50, centerX: 0, bottom: 20, rotation: -6 }, [
    node('Image', { skin: 'ui/kit/doneMark.png', sizeGrid: '19,21,19,21', x: 0, y: 0, width: 130, height: 50 }),
    title({ text: '已找回', fontSize: 26, color: '#C5341E', centerX: 0, centerY: 0 }),
  ]),
  node('Sprite', { var: 'infoView', mouseEnabled: false }),
]);
