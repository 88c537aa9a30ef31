import { heading, list, node, popupFrame, skin } from '@/component/layout';

export default popupFrame({ title: '獵場', mark: '獵', height: 640 }, [
  node('Image', { var: 'groundImg', x: 24, y: 54, width: 624, height: 168 }),
  skin('cardFrame6', { x: 24, y: 54, width: 624, height: 168 }),
  heading({ text: '本獵場中包含的妖物', left: 0, right: 0, y: 240 }),
  list({ var: 'preyList', x: 86, y: 296, width: 560, height: 310, repeatX: 4, spaceX: 28, spaceY: 44 }),
]);
