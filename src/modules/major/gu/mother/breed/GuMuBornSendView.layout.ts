import { button, list, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '發佈蠱母', mark: '蠱', height: 640 }, [
  title({ text: '選擇搭檔蠱母的最低等級', fontSize: 24, color: onPaper.soft, centerX: 0, y: 56, height: 40 }),
  well({ x: 40, y: 106, width: 592, height: 400 }),
  list({ var: 'limitList', x: 48, y: 118, width: 576, height: 376, spaceY: 4 }),
  button({ var: 'sendBtn', label: '發佈', x: 226, y: 530 }),
]);
