/*
 * Frames the popup for choosing a partner: a filter row on top, the grid beneath it, then a note
 * and the confirming button.
 */
import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '選擇夥伴', mark: '俠', height: 880 }, [
  node('Box', { var: 'filterBox', x: 24, y: 64, width: 624, height: 54 }),
  node('Box', { var: 'gridBox', x: 24, y: 134, width: 624, height: 556 }),
  label({ text: '進入槽位後，返還夥伴在天賦與修煉上的全部消耗', color: onPaper.soft, centerX: 0, y: 702, height: 40 }),
  button({ var: 'okBtn', label: '上陣', centerX: 0, bottom: 44 }),
]);
