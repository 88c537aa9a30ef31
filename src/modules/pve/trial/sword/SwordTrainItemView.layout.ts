import { label, node, onPaper, row, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 664, height: 230 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'sceneBox', x: 14, y: 14, width: 200, height: 202 }, [
    node('Image', { var: 'sceneImg', width: 200, height: 202 }),
  ]),
  title({ var: 'nameLabel', fontSize: 34, x: 236, y: 18, height: 48 }),
  label({ var: 'wavesLabel', color: onPaper.soft, x: 236, y: 68, height: 32 }),
  node('Sprite', { var: 'awardBox', x: 236, y: 118 }),
  label({ text: '全勝可得', fontSize: 20, color: onPaper.number, x: 336, y: 174, height: 30 }),
  node('Sprite', { var: 'stampBox', x: 574, y: 54 }),
  smallButton({ var: 'attackBtn', label: '挑戰', labelSize: 27, width: 144, height: 62, right: 20, y: 138 }),
  node('Box', { var: 'lockBox', right: 14, y: 124, width: 170, height: 80 }, [
    skin('lock', { centerX: 0, y: 0, width: 38, height: 43 }),
    label({ var: 'lockLabel', fontSize: 20, color: onPaper.bad, centerX: 0, y: 48, height: 30 }),
  ]),
]);
