import { button, list, onPaper, posterFrame, title } from '@/component/layout';

const poster = 'ui/bg/gu_publish.png';

export default posterFrame({ title: '發佈蠱母', mark: '蠱', poster, posterHeight: 220, height: 650 }, [
  title({ text: '選擇搭檔蠱母的最低等級', fontSize: 24, color: onPaper.soft, centerX: 0, y: 246, height: 40 }),
  list({ var: 'limitList', x: 48, y: 296, width: 576, height: 224, repeatX: 3, spaceX: 9, spaceY: 8 }),
  button({ var: 'sendBtn', label: '發佈', centerX: 0, bottom: 34 }),
]);
