import { label, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 620, height: 100 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'tagBox', x: 18, width: 116, height: 100 }),
  node('Sprite', { var: 'headBox', x: 140, y: 10 }),
  title({ var: 'nameLabel', fontSize: 25, x: 236, y: 14, width: 236, height: 38 }),
  label({ var: 'powerLabel', fontSize: 20, color: onPaper.number, x: 236, y: 54, height: 30 }),
  smallButton({ var: 'replayBtn', label: '回放', kind: 'secondary', right: 18, y: 25 }),
  label({ var: 'grindBtn', text: '未留戰報', fontSize: 20, color: onPaper.soft, right: 30, y: 35, height: 30 }),
]);
