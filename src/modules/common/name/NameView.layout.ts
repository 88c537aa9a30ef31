import { button, input, label, node, panel, skin, smallButton, title } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

/** The protagonist stands before the disc, on the left half of the paper; what there is to do stands beside him. */
export default node('View', { width: 720, height: 800 }, [
  skin('discHalo', { x: 200, y: 250, anchorX: 0.5, anchorY: 0.5, scaleX: 1.9, scaleY: 1.9 }),
  skin('disc', { x: 200, y: 250, anchorX: 0.5, anchorY: 0.5, scaleX: 1.9, scaleY: 1.9 }),
  panel({ var: 'bg', width: 672, height: 500, anchorX: 0.5, centerX: 0, bottom: 0 }),
  node('Sprite', { var: 'roleArea', x: 24, y: 0, width: 336, height: 800 }),
  node('Box', { var: 'titleBox', x: 360, y: 350, width: 300, height: 70 }, [
    title({ var: 'titleLabel', text: '江湖留名', fontSize: 56, color: onPaper.text, centerX: 0, height: 70 }),
  ]),
  label({
    text: '最多六個字',
    fontSize: 20,
    color: onPaper.soft,
    x: 360,
    y: 434,
    width: 300,
    align: 'center',
    height: 30,
  }),
  input({
    var: 'nameInput',
    x: 360,
    y: 482,
    width: 300,
    height: 60,
    fontSize: 28,
    align: 'center',
    prompt: '輸入名字',
  }),
  smallButton({ var: 'randomBtn', kind: 'secondary', label: '換一個', x: 440, y: 560, width: 140 }),
  button({ var: 'okBtn', label: '確定', x: 400, y: 654 }),
]);
