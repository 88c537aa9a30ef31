import { button, checkBox, input, label, node, onPaper, smallButton, well } from '@/component/layout';

export default node('View', { width: 624, height: 230 }, [
  well({ x: 0, y: 6, width: 624, height: 128 }),
  label({ text: '申請戰力限制', x: 20, y: 18, height: 50 }),
  input({ var: 'fcText', editable: false, align: 'right', x: 168, y: 18, width: 256 }),
  label({ text: '萬', x: 434, y: 18, height: 50 }),
  smallButton({ var: 'upBtn', x: 488, y: 16 }),
  checkBox({ var: 'handSelect', label: '手動審核申請', labelSize: 22, labelColors: onPaper.text, x: 20, y: 86 }),
  button({ var: 'recruitBtn', label: '招募', kind: 'secondary', x: 0, y: 150, width: 168 }),
  button({ var: 'allRefuseBtn', label: '全部拒絕', kind: 'secondary', x: 188, y: 150, width: 208 }),
  button({ var: 'allApproveBtn', label: '全部同意', x: 416, y: 150, width: 208 }),
]);
