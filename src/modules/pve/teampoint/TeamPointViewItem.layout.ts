import { list, node, row, smallButton } from '@/component/layout';

const [WIDTH, HEIGHT] = [672, 140];

export default node('View', { width: WIDTH, height: HEIGHT }, [
  row({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  node('Box', { var: 'levelBox', x: 20, y: 8, width: 410, height: 34 }),
  list({ var: 'awardList', x: 18, y: 44, width: 380, height: 88, repeatY: 1, spaceX: 10, scroll: 'none' }),
  node('Box', { var: 'passBox', x: 440, y: 12, width: 216, height: 34 }),
  smallButton({ var: 'attackBtn', label: '組隊挑戰', width: 150, x: 506, y: 62 }),
  node('Sprite', { var: 'maskView', width: WIDTH, height: HEIGHT }),
]);
