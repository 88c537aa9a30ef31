import { bar, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 330, height: 330 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { skin: 'ui/bg/inn_nook_bg.png', x: 4, y: 4, width: 322, height: 170 }),
  node('Image', { var: 'picture', centerX: 0, y: 16, width: 156, height: 156 }),
  title({ var: 'nameLabel', fontSize: 27, x: 20, y: 176, height: 40 }),
  title({ var: 'levelLabel', fontSize: 24, color: onPaper.number, right: 20, y: 176, height: 40 }),
  bar({ var: 'levelBar', x: 18, y: 222, width: 294, height: 16 }),
  node('Box', { var: 'noteBox', x: 18, y: 252, width: 150, height: 56 }),
  smallButton({ var: 'upgradeBtn', label: '升級', x: 182, y: 254, width: 130, height: 54 }),
]);
