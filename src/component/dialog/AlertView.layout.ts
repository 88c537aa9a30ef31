import { button, checkBox, popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ title: '提示', mark: '市', width: 600, height: 360 }, [
  scrollPanel({ var: 'textPanel', x: 45, y: 92, width: 510, height: 100 }),
  checkBox({ var: 'checkBox', centerX: 0 }),
  button({ var: 'cancelBtn', kind: 'secondary', x: 50, bottom: 58 }),
  button({ var: 'yesBtn', x: 330, bottom: 58 }),
]);
