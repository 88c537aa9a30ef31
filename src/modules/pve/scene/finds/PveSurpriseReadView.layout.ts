import { node, popupFrame, scrollPanel, title } from '@/component/layout';

export default popupFrame({ title: '奇遇', mark: '緣', height: 900 }, [
  node('Image', { skin: 'ui/bg/pve_surprise_read.jpg', x: 24, y: 56, width: 624, height: 220 }),
  title({ var: 'nameLabel', fontSize: 36, centerX: 0, y: 292, height: 56 }),
  scrollPanel({ var: 'contentPanel', x: 72, y: 364, width: 528, height: 480 }),
]);
