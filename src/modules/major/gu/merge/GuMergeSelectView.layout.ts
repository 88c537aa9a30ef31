import { button, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '選擇靈蠱', mark: '蠱', height: 940 }, [
  node('Box', { var: 'filterBox', x: 36, y: 58 }),
  node('Box', { var: 'gridBox', x: 24, y: 128, width: 624, height: 664 }),
  title({ var: 'countLabel', fontSize: 26, color: onPaper.soft, x: 44, y: 832, height: 44 }),
  button({ var: 'affirmBtn', label: '確定', x: 420, y: 818 }),
]);
