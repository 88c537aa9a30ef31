import { label, node, row, skin, smallButton, title } from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';

/** An item as the bag shows it, with its name below. */
export const itemCell = (size: number, named = false) =>
  node('View', { width: size, height: size + (named ? 40 : 0) }, [
    skin('cellEmpty', { var: 'frame', x: 0, y: 0, width: size, height: size }),
    node('Image', { var: 'icon', x: size * 0.1, y: size * 0.08, width: size * 0.8, height: size * 0.8 }),
    label({
      var: 'countLabel',
      fontSize: 22,
      bold: true,
      color: '#FFF6E2',
      stroke: 4,
      strokeColor: '#1A1D26',
      right: 9,
      y: size - 36,
    }),
    label({ var: 'nameLabel', fontSize: 20, bold: true, centerX: 0, y: size + 8 }),
    skin('redDot', { var: 'dot', right: -7, y: -7 }),
    skin('cellPicked', { var: 'picked', x: 0, y: 0, width: size, height: size }),
  ]);

/** A member of a clan. */
export const memberRow = node('View', { width: 652, height: 100 }, [
  row({ var: 'ground', x: 0, y: 0, width: 652, height: 100 }),
  node('Image', { var: 'head', x: 18, y: 18, width: 64, height: 64 }),
  skin('headFrame', { var: 'frame', x: 18, y: 18, width: 64, height: 64 }),
  title({ var: 'nameLabel', x: 100, y: 20 }),
  label({ var: 'dutyLabel', fontSize: 20, bold: true, color: onPaper.soft, x: 100, y: 57 }),
  label({ var: 'powerLabel', fontSize: 24, bold: true, color: onPaper.number, centerX: 12, centerY: 0 }),
  label({ var: 'giftLabel', fontSize: 24, centerX: 140, centerY: 0 }),
  label({ var: 'stateLabel', fontSize: 21, centerX: 258, centerY: 0 }),
]);

/** A step of an activity with its awards. */
export const stepRow = node('View', { width: 640, height: 120 }, [
  skin('stepOff', { var: 'step', x: 0, y: 25 }),
  title({ var: 'dayLabel', fontSize: 28, color: onDark.text, x: 0, y: 35, width: 70, align: 'center' }),
  title({ text: '天', fontSize: 18, color: onDark.text, x: 0, y: 66, width: 70, align: 'center' }),
  row({ var: 'ground', x: 82, y: 0, width: 562, height: 120 }),
  node('List', { var: 'awardList', x: 106, y: 14, repeatY: 1, spaceX: 10 }),
  smallButton({ var: 'getBtn', label: '領取', x: 500, y: 35, width: 124 }),
]);

/** Stands in the bar at the foot of a page. */
export const featureTab = node('View', { width: 88, height: 88 }, [
  skin('featureTabOn', { var: 'ground', x: 0, y: -14 }),
  node('Image', { var: 'icon', x: 16, y: 2, width: 56, height: 56 }),
  title({ var: 'nameLabel', fontSize: 21, stroke: 3, strokeColor: '#1E1215', centerX: 0, y: 60 }),
  skin('redDot', { var: 'dot', right: -2, y: -12 }),
]);
