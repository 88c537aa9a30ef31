import { button, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '一鍵融煉', mark: '蠱', height: 1000 }, [
  title({ text: '同品質的靈蠱每三隻融煉為一隻', fontSize: 23, color: onPaper.soft, centerX: 0, y: 48, height: 40 }),
  node('Box', { var: 'gridBox', x: 24, y: 96, width: 624, height: 696 }),
  node('Box', { var: 'colorBox', x: 44, y: 816, width: 360, height: 36 }),
  node('Box', { var: 'countBox', x: 44, y: 870, width: 340, height: 44 }),
  button({ var: 'mergeBtn', label: '融煉', pays: true, x: 420, y: 850 }),
]);
