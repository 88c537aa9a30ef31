import { list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '地點', mark: '地', height: 880 }, [
  well({ x: 28, y: 66, width: 616, height: 246 }),
  node('Image', { var: 'placeImg', x: 26, y: 64, width: 620, height: 250 }),
  list({ var: 'placeList', scroll: 'x', x: 30, y: 332, width: 612, height: 144, spaceX: 12, repeatY: 1 }),
  well({ x: 26, y: 494, width: 620, height: 356 }),
  list({ var: 'sceneList', x: 38, y: 506, width: 596, height: 332, spaceY: 8, repeatX: 1 }),
]);
