import { gold, label, list, node, onDark, title } from '@/component/layout';

const fact = (name: 'levelBox' | 'killBox' | 'boxBox', icon: string, x: number, y: number) =>
  node('Box', { var: name, x, y, width: 350, height: 44 }, [
    node('Image', { skin: `ui/maze/${icon}.png`, x: 0, y: 2, width: 40, height: 40 }),
    node('Sprite', { x: 52, y: 0, width: 298, height: 44 }),
  ]);

export default node('View', { width: 720, height: 700 }, [
  node('Sprite', { var: 'lightBox', x: 190, y: 168 }),
  node('Image', { var: 'gradeImg', x: 190, y: 168, width: 236, height: 236, anchorX: 0.5, anchorY: 0.5 }),
  title({ var: 'scoreLabel', fontSize: 36, color: gold[100], x: 352, y: 36, height: 52 }),
  fact('levelBox', 'maze_type_3', 338, 112),
  fact('killBox', 'boss', 362, 170),
  fact('boxBox', 'maze_type_2', 386, 228),
  node('Box', { var: 'awardBox', x: 0, y: 366, width: 720, height: 330 }, [
    title({ text: '獲得獎勵', fontSize: 30, color: gold[300], centerX: 0, y: 0, height: 44 }),
    list({ var: 'awardList', centerX: 0, y: 62, width: 504, height: 260, spaceX: 16, spaceY: 16 }),
    label({ var: 'emptyLabel', text: '未獲得獎勵', fontSize: 24, color: onDark.soft, centerX: 0, y: 110, height: 40 }),
  ]),
]);
