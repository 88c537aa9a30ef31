import { button, label, onPaper, popupFrame, textArea } from '@/component/layout';

export default popupFrame({ title: '仙盟公告', mark: '告', height: 490 }, [
  textArea({ var: 'hornTextArea', prompt: '請點擊輸入', color: onPaper.number, x: 36, y: 66, width: 600, height: 240 }),
  label({ var: 'countLabel', x: 436, y: 312, width: 196, height: 36, align: 'right' }),
  button({ var: 'cancelBtn', label: '取消', kind: 'secondary', x: 92, y: 372 }),
  button({ var: 'okBtn', label: '確定', x: 360, y: 372 }),
]);
