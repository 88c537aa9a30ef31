import { button, gold, ink, label, node, onDark, skin, title, well } from '@/component/layout';

const [WIDTH, HEIGHT] = [692, 324];
const rimmed = { stroke: 5, strokeColor: ink[900] };

export default node('View', { width: WIDTH, height: HEIGHT }, [
  skin('wareSlip', { x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  node('Image', { var: 'photoImg', x: 12, y: 12, width: 668, height: 180 }),
  skin('cardFrame6', { x: 12, y: 12, width: 668, height: 180 }),
  title({ var: 'nameLabel', fontSize: 40, color: gold[100], ...rimmed, x: 34, y: 26, height: 56 }),
  node('Box', { var: 'levelBox', x: 36, y: 84, width: 420, height: 34 }),
  node('Box', { var: 'progressBox', x: 36, y: 142, width: 300, height: 36 }),
  button({ var: 'openBtn', label: '前往', x: 490, y: 106, width: 172, height: 66, labelSize: 28 }),
  well({ x: 18, y: 200, width: 656, height: 110 }),
  node('Box', { var: 'kindBox', x: 28, y: 209, width: 556, height: 92 }),
  node('Button', { var: 'photoBtn', skin: 'ui/career/btn_photo.png', x: 592, y: 217, width: 76, height: 76 }),
  node('Box', { var: 'lockBox', x: 0, y: 0, width: WIDTH, height: HEIGHT }, [
    skin('wareCover', { left: 0, right: 0, top: 0, bottom: 0 }),
    skin('wareCover', { left: 0, right: 0, top: 0, bottom: 0 }),
    skin('plate', { centerX: 0, y: 134, width: 250, height: 62 }),
    skin('lock', { x: 246, y: 146 }),
    label({ text: '場景未解鎖', font: 'title', fontSize: 26, color: onDark.text, x: 290, y: 134, height: 60 }),
  ]),
]);
