import { button, input, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '修改名稱', mark: '名', width: 600, height: 410 }, [
  node('Box', { var: 'oldNameBox', x: 40, y: 76, width: 520, height: 40 }),
  input({ var: 'txtInput', align: 'center', fontSize: 28, x: 90, y: 136, width: 420, height: 60 }),
  node('Box', { var: 'costBox', x: 40, y: 222, width: 520, height: 44 }),
  button({ var: 'cancelBtn', label: '取消', kind: 'secondary', x: 60, bottom: 48 }),
  button({ var: 'renameBtn', label: '確定', x: 320, bottom: 48 }),
]);
