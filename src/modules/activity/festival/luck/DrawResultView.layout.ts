import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '開獎結果', mark: '喜', height: 470 }, [
  node('Box', { var: 'textBox', x: 40, y: 88, width: 592, height: 44 }),
  node('Box', { var: 'noteBox', x: 40, y: 136, width: 592, height: 40 }),
  node('Box', { var: 'awardBox', x: 60, y: 206, width: 552, height: 104 }),
  button({ var: 'receiveBtn', label: '領取', centerX: 0, bottom: 44 }),
]);
