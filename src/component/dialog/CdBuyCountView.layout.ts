import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '購買次數', mark: '市', width: 600, height: 446 }, [
  node('Box', { var: 'textBox', x: 45, y: 92, width: 510, height: 64 }),
  node('Box', { var: 'countBox', centerX: 0, y: 174, width: 360, height: 50 }),
  label({ var: 'limitLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 240, height: 28 }),
  button({ var: 'cancelBtn', label: '取消', kind: 'secondary', x: 50, bottom: 58 }),
  button({ var: 'yesBtn', label: '確定', pays: true, x: 330, bottom: 58 }),
]);
