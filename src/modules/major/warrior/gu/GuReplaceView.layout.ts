import { button, emptyNote, list, node, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '靈蠱連結', mark: '蠱', height: 1000 }, [
  well({ x: 24, y: 56, width: 624, height: 156 }),
  node('Box', { var: 'equippedBox', x: 36, y: 70 }),
  title({ var: 'emptyLabel', text: '這個蠱連位還空著', color: onPaper.soft, centerX: 0, y: 112, height: 44 }),
  well({ x: 24, y: 224, width: 624, height: 640 }),
  list({ var: 'guListView', x: 36, y: 236, width: 600, height: 616, spaceY: 8 }),
  emptyNote({ text: '暫無可連結的靈蠱', centerX: 0, y: 420 }),
  button({ var: 'pathBtn', label: '獲取靈蠱', centerX: 0, y: 886 }),
]);
