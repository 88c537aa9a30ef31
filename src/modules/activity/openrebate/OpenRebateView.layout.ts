import { activityPage, board, button, node, skin } from '@/component/layout';

/** A sum in large letters with what it is above. */
const sum = <const Name extends string, const Value extends string>(name: Name, value: Value, x: number) =>
  [
    node('Box', { var: name, x, y: 42, width: 270, height: 36 }),
    node('Box', { var: value, x, y: 82, width: 270, height: 66 }),
  ] as const;

/** What it is on the left, and how much on the right. */
const rate = <const Name extends string, const Value extends string>(name: Name, value: Value, x: number) =>
  [
    skin('band', { x, y: 188, width: 318, height: 50 }),
    node('Box', { var: name, x: x + 16, y: 188, width: 206, height: 50 }),
    node('Box', { var: value, x: x + 222, y: 188, width: 80, height: 50 }),
  ] as const;

export default activityPage({ height: 684 }, [
  board({ x: 22, y: 22, width: 648, height: 152 }),
  ...sum('paidBox', 'paidValue', 44),
  skin('arrow', { x: 330, y: 69 }),
  ...sum('sumBox', 'sumValue', 378),
  ...rate('firstBox', 'firstRate', 22),
  ...rate('restBox', 'restRate', 352),
  node('Box', { var: 'noteBox', x: 30, y: 252, width: 632, height: 44 }),
  node('Box', { var: 'dayBox', x: 26, y: 308, width: 640, height: 226 }),
  button({ var: 'btnBound', label: '綁定帳號', centerX: 0, width: 280, bottom: 42 }),
  node('Box', { var: 'boundBox', x: 146, width: 400, height: 50, bottom: 54 }),
]);
