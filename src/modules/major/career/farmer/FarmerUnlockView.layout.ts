import { button, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '土地解鎖', mark: '農', width: 560, height: 500 }, [
  node('Image', { var: 'landImg', centerX: 0, y: 64, width: 290, height: 190 }),
  title({ var: 'nameLabel', fontSize: 28, color: onPaper.text, centerX: 0, y: 240, height: 44 }),
  node('Box', { var: 'costBox', x: 30, y: 312, width: 500, height: 60 }),
  button({ var: 'unlockBtn', label: '解鎖', pays: true, centerX: 0, y: 402 }),
]);
