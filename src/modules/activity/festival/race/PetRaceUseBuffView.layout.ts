import { button, heading, node, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '施放技能', mark: '技', height: 560 }, [
  node('Sprite', { var: 'skillBox', x: 44, y: 64 }),
  title({ var: 'nameLabel', fontSize: 30, color: onPaper.text, x: 172, y: 62, height: 40 }),
  node('Box', { var: 'descBox', x: 172, y: 106, width: 460, height: 66 }),
  heading({ text: '選擇目標', left: 0, right: 0, y: 192 }),
  well({ x: 28, y: 240, width: 616, height: 176 }),
  node('Sprite', { var: 'petBox', x: 96, y: 264 }),
  button({ var: 'useBtn', label: '施放', pays: true, centerX: 0, y: 440 }),
]);
