import { button, label, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '重生', mark: '靈', height: 620 }, [
  node('Box', { var: 'elfBox', centerX: 0, y: 70, width: 104, height: 104 }),
  label({ text: '重生將重置該禦靈等級為1級，並返還以下物品', fontSize: 25, centerX: 0, y: 196, height: 40 }),
  node('Box', { var: 'awardBox', x: 48, y: 252, width: 576, height: 128 }, [
    well({ x: 0, y: 0, width: 576, height: 128 }),
  ]),
  node('Box', { var: 'costBox', x: 48, y: 420, width: 576, height: 40 }),
  button({ var: 'resetBtn', label: '禦靈重生', pays: true, centerX: 0, bottom: 56 }),
]);
