/*
 * Lays out the row of a bow, with its picture, its words, its price and its button. The stamp's
 * box reaches into the button's place, as a bow carries the stamp only once it is active and needs
 * no button.
 */
import { label, node, onPaper, skin, smallButton, title } from '@/component/layout';

const [WIDTH, HEIGHT] = [640, 104];

export default node('View', { width: WIDTH, height: HEIGHT }, [
  skin('row', { x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  node('Box', { var: 'bowBox', x: 12, y: 8, width: 88, height: 88 }),
  title({ var: 'nameLabel', fontSize: 26, x: 114, y: 12, height: 36 }),
  label({ var: 'descLabel', fontSize: 20, color: onPaper.soft, x: 114, y: 52, width: 270, height: 40 }),
  node('Box', { var: 'costBox', x: 400, y: 8, width: 64, height: 64 }),
  smallButton({ var: 'activeBtn', label: '啟動', pays: true, x: 506, y: 27 }),
  node('Box', { var: 'stampBox', x: 564, y: 52 }),
]);
