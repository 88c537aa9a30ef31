import { activityPage, button, iconButton, node, rowOwn } from '@/component/layout';

export default activityPage({ height: 640 }, [
  node('Box', { var: 'titleBox', x: 34, y: 20, width: 500, height: 48 }),
  iconButton('rule', { var: 'ruleBtn', right: 26, y: 18 }),
  node('Box', { var: 'packBox', left: 0, right: 0, top: 82, height: 406 }),
  node('Box', { left: 24, right: 24, bottom: 26, height: 108 }, [
    rowOwn({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'offerBox', x: 24, y: 14, width: 330, height: 42 }),
    node('Box', { var: 'noteBox', x: 24, y: 60, width: 330, height: 32 }),
    button({ var: 'allBtn', right: 20, y: 16, width: 250 }),
    node('Box', { var: 'stampBox', right: 120, y: 54 }),
  ]),
]);
