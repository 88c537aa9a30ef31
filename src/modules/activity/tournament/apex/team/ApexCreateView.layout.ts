import { button, input, label, list, onPaper, posterFrame, title } from '@/component/layout';

const poster = 'ui/bg/apex_team.png';

export default posterFrame({ title: '創建隊伍', mark: '隊', poster, posterHeight: 220, height: 684 }, [
  title({ text: '隊伍名稱', x: 60, y: 256, height: 58 }),
  input({ var: 'inputText', prompt: '請輸入隊伍名稱', x: 184, y: 256, width: 428, height: 58 }),
  label({ text: '2至6個漢字', fontSize: 20, color: onPaper.soft, x: 200, y: 318, height: 30 }),
  title({ text: '入隊戰力', x: 60, y: 356, height: 44 }),
  list({
    var: 'limitList',
    x: 56,
    y: 408,
    width: 560,
    height: 134,
    repeatX: 3,
    spaceX: 10,
    spaceY: 10,
    scroll: 'none',
  }),
  button({ var: 'createBtn', label: '創建', centerX: 0, bottom: 34 }),
]);
