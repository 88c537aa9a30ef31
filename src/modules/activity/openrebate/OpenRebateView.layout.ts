import { activityPage, button, node, well } from '@/component/layout';

/** What it is on the left, and how much on the right. */
const line = <const Name extends string, const Value extends string>(name: Name, value: Value, y: number) =>
  [
    node('Box', { var: name, x: 50, y, width: 380, height: 44 }),
    node('Box', { var: value, x: 430, y, width: 212, height: 44 }),
  ] as const;

export default activityPage({ height: 730 }, [
  well({ x: 22, y: 24, width: 648, height: 112 }),
  ...line('firstBox', 'firstRate', 34),
  ...line('restBox', 'restRate', 82),
  well({ x: 22, y: 150, width: 648, height: 112 }),
  ...line('paidBox', 'paidValue', 160),
  ...line('sumBox', 'sumValue', 208),
  node('Box', { var: 'noteBox', x: 30, y: 276, width: 632, height: 44 }),
  node('Box', { var: 'dayBox', x: 26, y: 334, width: 640, height: 226 }),
  button({ var: 'btnBound', label: '綁定帳號', centerX: 0, width: 280, bottom: 48 }),
  node('Box', { var: 'boundBox', x: 146, width: 400, height: 50, bottom: 60 }),
]);
