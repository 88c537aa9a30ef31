import { label, node, onPaper, row, rowOwn, title } from '@/component/layout';

export default node('View', { width: 652, height: 112 }, [
  row({ var: 'readBg', x: 0, y: 0, width: 652, height: 112 }),
  rowOwn({ var: 'newBg', x: 0, y: 0, width: 652, height: 112 }),
  node('Image', { var: 'icon', skin: 'ui/mail/round_notice.png', x: 18, y: 20, width: 72, height: 72 }),
  title({ var: 'nameLabel', fontSize: 26, color: onPaper.text, x: 108, y: 20, height: 34 }),
  label({ var: 'timeLabel', color: onPaper.soft, x: 108, y: 62, height: 30 }),
  node('Sprite', { var: 'redTip', x: 18, y: 20, mouseEnabled: false }),
]);
