import { button, label, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '覺醒重置', mark: '俠', height: 620 }, [
  node('Box', { var: 'heroBox', centerX: 0, y: 70, width: 104, height: 104 }),
  label({ var: 'textLabel', fontSize: 25, centerX: 0, y: 196, height: 40 }),
  well({ x: 48, y: 252, width: 576, height: 128 }),
  node('Box', { var: 'awardBox', x: 66, y: 272, width: 540, height: 88 }),
  node('Box', { var: 'costBox', x: 48, y: 414, width: 576, height: 40 }),
  button({ var: 'resetBtn', centerX: 0, bottom: 56 }),
]);
