import { button, popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ title: '下一程', mark: '路', width: 600, height: 620 }, [
  scrollPanel({ var: 'infoPanel', x: 56, y: 84, width: 488, height: 396 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, bottom: 34 }),
]);
