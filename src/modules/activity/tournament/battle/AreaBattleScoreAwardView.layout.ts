import { list, node, popupFrame, rowHead } from '@/component/layout';

export default popupFrame({ title: '積分獎勵', mark: '賞', height: 1060 }, [
  rowHead({ x: 24, y: 50, width: 624, height: 52 }),
  node('Sprite', { var: 'scoreBox', x: 44, y: 50, width: 584, height: 52 }),
  list({ var: 'awardList', x: 22, width: 628, top: 110, bottom: 32, spaceY: 8, margin: '2,2,2,2' }),
]);
