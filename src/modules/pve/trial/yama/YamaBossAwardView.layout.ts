import { backButton, bottomBar, featureTabs, node, panel, titleBar } from '@/component/layout';

const PAPER = { bottom: 120, height: 960 };

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/yama_den.jpg', width: 720, height: 1580, top: -200 }),
  node('Box', { var: 'bossBox', left: 0, right: 0, top: 84, bottom: PAPER.bottom + PAPER.height }),
  node('Box', { x: 14, width: 692, ...PAPER }, [
    panel({ x: 0, y: 0, width: 692, height: PAPER.height }),
    node('Box', { var: 'infoView', x: 30, y: 24, width: 632, height: PAPER.height - 48 }),
  ]),
  titleBar({ title: '首領獎勵', mark: '樹' }),
  bottomBar([backButton(), featureTabs()]),
]);
