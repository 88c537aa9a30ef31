import { node, onPaper, row, smallButton, title, veil } from '@/component/layout';

export default node('View', { width: 330, height: 420 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'pictureBox', x: 4, y: 4, width: 322, height: 250 }),
  node('Box', { var: 'incomeBox', x: 12, y: 12, width: 150, height: 34 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
  ]),
  title({ var: 'nameLabel', fontSize: 26, x: 18, y: 262, height: 36 }),
  title({ var: 'levelLabel', fontSize: 24, color: onPaper.number, right: 18, y: 262, height: 36 }),
  node('Box', { var: 'costBox', x: 10, y: 302, width: 310, height: 38 }),
  smallButton({ var: 'skinBtn', kind: 'secondary', label: '外 觀', x: 18, y: 348, width: 140, height: 56 }),
  smallButton({ var: 'actBtn', pays: true, x: 172, y: 348, width: 140, height: 56 }),
]);
