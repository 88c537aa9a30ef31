import { button, emptyNote, heading, label, list, node, onPaper, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '更換禦靈', mark: '靈', height: 960 }, [
  heading({ var: 'roundLabel', text: '第一回合', fontSize: 24, x: 36, y: 58, width: 600 }),
  node('Box', { var: 'upBox', x: 44, y: 100, width: 584, height: 116 }),
  well({ x: 32, y: 232, width: 608, height: 552 }),
  list({ var: 'itemList', x: 42, y: 240, width: 588, height: 536, spaceY: 6, margin: '2,2,2,2' }),
  emptyNote({ text: '沒有可上陣的禦靈', centerX: 0, y: 380 }),
  label({ text: '無法重複上陣同系禦靈', color: onPaper.warn, centerX: 0, y: 792, height: 36 }),
  button({ var: 'toGetBtn', kind: 'secondary', label: '獲取禦靈', centerX: 0, bottom: 40 }),
]);
