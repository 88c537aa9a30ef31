import { backButton, bottomBar, featureTabs, fullFrame, node, panel } from '@/component/layout';

const PAPER = { bottom: 122, height: 880 };

export default fullFrame({}, [
  node('Box', { var: 'headBox', left: 0, right: 0, top: 0, bottom: PAPER.bottom + PAPER.height }),
  node('Box', { var: 'paperBox', x: 14, width: 692, ...PAPER }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'levelBox', x: 24, y: 22, width: 644, height: 112 }),
    node('Box', { var: 'infoView', x: 24, y: 148, width: 644, height: 708 }),
  ]),
  bottomBar([backButton(), featureTabs()]),
]);
