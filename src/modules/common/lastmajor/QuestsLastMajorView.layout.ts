import { button, node, popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ title: '下一程', mark: '路', width: 640, height: 814 }, [
  node('Image', { skin: 'ui/bg/next_journey.png', x: 40, y: 64, width: 560, height: 330 }),
  scrollPanel({ var: 'infoPanel', x: 56, y: 414, width: 528, height: 264 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, bottom: 34 }),
]);
