import { backButton, bottomBar, featureTabs, gold, node, title, titleBar, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/trial_map.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'nothingView', left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Image', { skin: 'feature/trial/10050102.png', width: 540, height: 540, centerX: 0, centerY: -70 }),
    veil({ width: 260, height: 64, centerX: 0, centerY: 250 }),
    title({ text: '敬請期待', fontSize: 32, color: gold[100], centerX: 0, centerY: 250 }),
    titleBar({ title: '試煉之地', mark: '試' }),
  ]),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  bottomBar([backButton(), featureTabs()]),
]);
