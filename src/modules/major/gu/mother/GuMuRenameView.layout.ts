import { button, input, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '修改名稱', mark: '蠱', width: 600, height: 410 }, [
  node('Box', { var: 'oldNameBox', x: 40, y: 76, width: 520, height: 40 }),
  input({ var: 'txtInput', prompt: '請輸入新的名稱', align: 'center', x: 90, y: 136, width: 420, height: 60 }),
  node('Box', { var: 'costBox', x: 0, y: 222, width: 600, height: 44 }, [
    label({
      var: 'freeLabel',
      text: '首次免費',
      ...{ fontSize: 24, bold: true, color: onPaper.good, centerX: 0, centerY: 0 },
    }),
  ]),
  button({ var: 'cancelBtn', label: '取消', kind: 'secondary', x: 60, y: 292 }),
  button({ var: 'renameBtn', label: '確定', x: 320, y: 292 }),
]);
