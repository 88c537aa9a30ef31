/*
 * Puts the privileges in a scrolling panel, the awards for buying below it, then the time and the
 * button.
 */
import { activityPage, button, heading, iconButton, node, scrollPanel, well } from '@/component/layout';

/**
 * Both buttons have the same place; the view shows activeBtn before the purchase and continueBtn
 * while the card runs.
 */
export default activityPage({ height: 690 }, [
  heading({ text: '持卡特權', x: 0, width: 692, y: 34 }),
  iconButton('rule', { var: 'ruleBtn', right: 32, y: 24 }),
  well({ x: 32, y: 86, width: 628, height: 246 }),
  scrollPanel({ var: 'descPanel', x: 64, y: 104, width: 564, height: 212 }),
  heading({ text: '購買立得', x: 0, width: 692, y: 350 }),
  node('Box', { var: 'awardBox', x: 32, y: 398, width: 628, height: 104 }),
  node('Box', { var: 'timeBox', x: 32, y: 520, width: 628, height: 40 }),
  button({ var: 'activeBtn', centerX: 0, width: 300, bottom: 40 }),
  button({ var: 'continueBtn', centerX: 0, width: 300, bottom: 40 }),
]);
