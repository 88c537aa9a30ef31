import { backButton, bottomBar, emptyNote, featureTabs, fullFrame, node } from '@/component/layout';

/** Pages are as high as the stage. The tabs stand in front of them, on the bar at the foot. */
export default fullFrame({}, [
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  emptyNote({ text: '活動已經結束！', centerX: 0, centerY: -60 }),
  bottomBar([backButton()]),
  featureTabs({ x: 134, y: undefined, bottom: 4, height: 128, spaceX: 8 }),
]);
