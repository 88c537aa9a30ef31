import { iconButton, node, onDark, roundButton, title, titleBar, veil } from '@/component/layout';

const [HEAD, FOOT] = [84, 106];

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/gu_valley.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Sprite', { var: 'floorBox' }),
  iconButton('rule', { var: 'ruleBtn', x: 18, top: HEAD + 18 }),
  roundButton({ var: 'guMuSoulBtn', skin: 'ui/trial/round_orb.png', label: '化靈', right: 14, top: HEAD + 14 }),
  node('Box', { centerX: 0, bottom: FOOT + 14, width: 300, height: 44 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'challengeLabel', fontSize: 22, color: onDark.text, centerX: 0, height: 44 }),
  ]),
  titleBar({ title: '蠱塔', mark: '蠱' }),
]);
