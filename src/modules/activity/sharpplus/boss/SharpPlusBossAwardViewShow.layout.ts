import { button, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '傷害獎勵', mark: '鋒', width: 600, height: 400 }, [
  well({ x: 24, y: 66, width: 552, height: 140 }),
  node('Box', { var: 'awardBox', x: 40, y: 92, width: 520, height: 88 }),
  node('Box', { var: 'hintBox', x: 40, y: 220, width: 520, height: 44 }),
  button({ var: 'receiveBtn', centerX: 0, y: 288, width: 220 }),
]);
