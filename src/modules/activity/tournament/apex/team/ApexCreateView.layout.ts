import { button, input, label, list, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '創建隊伍', mark: '隊', height: 680 }, [
  title({ text: '隊伍名稱', x: 60, y: 66, height: 58 }),
  input({ var: 'inputText', prompt: '請輸入隊伍名稱', x: 184, y: 66, width: 428, height: 58 }),
  label({ text: '2至6個漢字', fontSize: 20, color: onPaper.soft, x: 200, y: 130, height: 30 }),
  title({ text: '入隊戰力', centerX: 0, y: 176, height: 44 }),
  list({ var: 'limitList', x: 56, y: 230, width: 560, height: 290, spaceY: 10, scroll: 'none' }),
  button({ var: 'createBtn', label: '創建', centerX: 0, bottom: 42 }),
]);
