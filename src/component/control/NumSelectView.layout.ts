/*
 * Sets the number field between its step buttons, with the maximum button to the right. The slider
 * lies below the stated height of 50 and starts hidden; the view extends its height when it uses
 * it.
 */
import { iconButton, label, node, skin, slider, smallButton } from '@/component/layout';

export default node('View', { width: 360, height: 50 }, [
  iconButton('minus', { var: 'minusBtn', x: 0, y: 6, width: 38, height: 38 }),
  skin('input', { x: 54, y: 0, width: 116, height: 50 }),
  label({ var: 'numLabel', x: 54, y: 0, width: 116, height: 50, align: 'center', fontSize: 26, bold: true }),
  iconButton('plus', { var: 'plusBtn', x: 186, y: 6, width: 38, height: 38 }),
  smallButton({ var: 'maxBtn', label: '最大', kind: 'secondary', x: 244, y: 0 }),
  slider({ var: 'numSlider', x: 0, y: 62, width: 360, min: 1, visible: false }),
]);
