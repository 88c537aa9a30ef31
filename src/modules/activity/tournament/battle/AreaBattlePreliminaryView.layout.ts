import { bar, gold, iconButton, list, node, rowHead, smallButton, title, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  veil({ x: 14, top: 98, width: 548, height: 156 }),
  node('Sprite', { var: 'infoBox', x: 32, top: 108 }),
  title({ text: '初賽', fontSize: 40, color: gold[100], x: 446, top: 112, height: 56 }),
  veil({ right: 14, top: 98, width: 130, height: 156 }),
  node('Button', { var: 'scoreBtn', skin: 'ui/battle/entry_box.png', right: 31, top: 100, width: 96, height: 96 }),
  bar({ var: 'scoreBar', right: 29, top: 166, width: 100, height: 16 }),
  node('Sprite', { var: 'scoreHint', right: 14, top: 186, width: 130, height: 62 }),
  node('Sprite', { var: 'tipBox', left: 0, right: 0, bottom: 778, height: 44 }),
  list({ var: 'playerList', scroll: 'none', centerX: 0, bottom: 206, width: 688, height: 560, spaceX: 8, repeatY: 1 }),
  node('Box', { left: 14, right: 14, bottom: 120, height: 72 }, [
    rowHead({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'cdBg', x: 22, y: 19 }),
    iconButton('plus', { var: 'addBtn', y: 15, width: 42, height: 42 }),
    node('Sprite', { var: 'cdBox', right: 172, y: 11, width: 150, height: 50 }),
    smallButton({ var: 'refreshBtn', label: '換一批', pays: true, kind: 'secondary', right: 18, y: 11, width: 140 }),
  ]),
]);
