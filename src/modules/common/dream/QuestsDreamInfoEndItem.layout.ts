/*
 * A row whose height is set by its view: the ground is tied to all four sides and grows with it.
 * The award box has no y, as it follows the wrapped intro. Button and waiting label share one box.
 */
import { label, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { x: 2, width: 624, height: 104 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  title({ var: 'nameLabel', x: 24, y: 14, height: 36 }),
  label({
    var: 'introLabel',
    fontSize: 21,
    color: onPaper.soft,
    x: 24,
    y: 56,
    width: 440,
    leading: 6,
    wordWrap: true,
    valign: 'top',
  }),
  node('Box', { var: 'awardBox', x: 24, width: 440, height: 70 }),
  node('Box', { var: 'stateBox', right: 20, centerY: 0, width: 124, height: 52 }, [
    smallButton({ var: 'pathBtn', label: '前往', x: 0, y: 0, width: 124, height: 52 }),
    label({ var: 'waitLabel', text: '未開始', color: onPaper.soft, centerX: 0, height: 52 }),
  ]),
]);
