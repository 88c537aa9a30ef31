import { gold, label, node, onPaper, skin, title } from '@/component/layout';

const [WIDTH, HEIGHT] = [204, 232];

export default node('View', { width: WIDTH, height: HEIGHT }, [
  skin('wareSlip', { x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  node('Image', { var: 'photoImg', x: 20, y: 20, width: 164, height: 94 }),
  skin('cardFrame0', { var: 'frameImg', x: 12, y: 12, width: 180, height: 110 }),
  title({ var: 'nameLabel', fontSize: 26, centerX: 0, y: 128, height: 38 }),
  label({ var: 'countLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 164, height: 28 }),
  label({ var: 'bestLabel', fontSize: 20, color: onPaper.number, centerX: 0, y: 192, height: 28 }),
  node('Box', { var: 'readyBox', x: 12, y: 12, width: 180, height: 110 }, [
    skin('wareCover', { left: 0, right: 0, top: 0, bottom: 0 }),
    skin('plate', { centerX: 0, y: 30, width: 140, height: 50 }),
    title({ text: '點擊啟動', fontSize: 24, color: gold[100], centerX: 0, y: 30, height: 48 }),
    node('Image', { skin: 'ui/custom/new.png', right: -8, y: -8, width: 44, height: 44 }),
  ]),
]);
