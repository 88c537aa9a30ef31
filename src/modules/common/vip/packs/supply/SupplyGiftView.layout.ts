import { activityPage, button, iconButton, list, node } from '@/component/layout';

export default activityPage({ height: 706 }, [
  node('Box', { var: 'titleBox', x: 34, y: 20, width: 500, height: 48 }),
  iconButton('rule', { var: 'ruleBtn', right: 26, y: 18 }),
  list({ var: 'giftList', x: 22, y: 84, width: 648, height: 482, repeatX: 4, spaceX: 8, spaceY: 12, scroll: 'none' }),
  button({ var: 'buyBtn', centerX: 0, width: 300, bottom: 34 }),
  node('Box', { var: 'noteBox', x: 46, bottom: 44, width: 600, height: 48 }),
]);
