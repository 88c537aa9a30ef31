import { list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '地點', mark: '地', height: 860 }, [
  list({ var: 'placeList', scroll: 'x', x: 30, y: 84, width: 612, height: 144, spaceX: 12, repeatY: 1 }),
  well({ x: 26, y: 246, width: 620, height: 584 }),
  list({ var: 'sceneList', x: 38, y: 258, width: 596, height: 560, spaceY: 8, repeatX: 1 }),
]);
