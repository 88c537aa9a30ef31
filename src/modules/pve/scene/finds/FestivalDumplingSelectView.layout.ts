import { button, label, node, onDark, popupFrame, veil } from '@/component/layout';

export default popupFrame({ title: '贈送餃子', mark: '燈', height: 770 }, [
  node('Image', { var: 'place', x: 24, y: 56, width: 624, height: 250 }),
  node('Image', { var: 'guest', x: 30, y: 66, width: 206, height: 240 }),
  veil({ x: 246, y: 206, width: 386, height: 76 }),
  label({
    var: 'guestLabel',
    fontSize: 26,
    color: onDark.text,
    align: 'center',
    x: 246,
    y: 206,
    width: 386,
    height: 76,
  }),
  node('Box', { var: 'gridBox', x: 24, y: 320, width: 624, height: 316 }),
  button({ var: 'okBtn', label: '贈送', pays: true, centerX: 0, y: 660 }),
]);
