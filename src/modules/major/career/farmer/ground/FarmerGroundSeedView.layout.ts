import { button, heading, list, node, panel } from '@/component/layout';

export default node('View', { width: 692, height: 252 }, [
  panel({ x: 0, y: 0, width: 692, height: 252, ridge: false }),
  heading({ text: '播種', left: 0, right: 0, y: 14 }),
  list({ var: 'seedList', x: 26, y: 58, width: 640, height: 178, repeatY: 1, spaceX: 8, scroll: 'x' }),
  node('Box', { var: 'emptyBox', x: 26, y: 58, width: 640, height: 170 }, [
    node('Box', { var: 'emptyTextBox', x: 90, y: 60, width: 240, height: 50 }),
    button({ var: 'buyBtn', label: '購買', x: 344, y: 48 }),
  ]),
]);
