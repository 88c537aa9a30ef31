import { button, input, label, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '加入隊伍', mark: '隊', width: 600, height: 340 }, [
  label({ text: '輸入隊伍編號，向隊長提出申請', fontSize: 24, color: onPaper.text, centerX: 0, y: 66, height: 36 }),
  input({ var: 'inputText', prompt: '6位數字', x: 100, y: 122, width: 400, height: 62 }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消', x: 66, bottom: 40 }),
  button({ var: 'searchBtn', label: '申請', x: 314, bottom: 40 }),
]);
