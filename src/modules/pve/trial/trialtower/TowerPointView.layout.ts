import {
  gold,
  iconButton,
  node,
  onDark,
  painting,
  plate,
  roundButton,
  scrollPanel,
  title,
  titleBar,
  veil,
} from '@/component/layout';

const [HEAD, FOOT] = [84, 106];
const page = { left: 0, right: 0, top: HEAD, bottom: FOOT };

export default node('View', { width: 720 }, [
  painting(),
  scrollPanel({ var: 'pointPanel', ...page }),
  node('Image', { var: 'topBg', keepsLast: true, width: 720, height: 240, top: HEAD, mouseEnabled: false }),
  node('Box', { var: 'bgBlack', ...page, mouseEnabled: true }, [
    node('Box', { var: 'lockBg', centerX: 0, centerY: 0, width: 560, height: 96 }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Sprite', { var: 'lockView' }),
    ]),
  ]),
  plate({ width: 330, height: 62, centerX: 0, top: HEAD + 16 }),
  title({ var: 'levelLabel', fontSize: 30, color: gold[100], centerX: 0, top: HEAD + 16, height: 60 }),
  roundButton({ var: 'awardBtn', skin: 'ui/trial/round_box.png', label: '層獎勵', right: 14, top: HEAD + 14 }),
  roundButton({ var: 'dailyBtn', skin: 'ui/trial/round_jade.png', label: '每日產出', right: 14, top: HEAD + 114 }),
  iconButton('rule', { var: 'ruleBtn', x: 18, top: HEAD + 18 }),
  // Beside the names of the floors.
  node('Box', { x: 14, bottom: FOOT + 14, width: 230, height: 44 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'challengeLabel', fontSize: 22, color: onDark.text, centerX: 0, height: 44 }),
  ]),
  titleBar({ title: '試煉塔', mark: '試' }),
]);
