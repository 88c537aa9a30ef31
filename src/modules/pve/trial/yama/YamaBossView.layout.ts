import {
  backButton,
  board,
  bottomBar,
  button,
  gold,
  label,
  node,
  onDark,
  plate,
  roundButton,
  title,
  titleBar,
} from '@/component/layout';

const [HEAD, FOOT, BOARD] = [84, 106, 296];
const row = { x: 32, width: 656 };

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/yama_den.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'bossBox', left: 0, right: 0, top: HEAD + 120, bottom: FOOT + BOARD + 116 }),
  node('Image', { var: 'mist1', skin: 'ui/bg/trial_cloud_1.png', x: -60, bottom: FOOT + BOARD + 60, alpha: 0.16 }),
  node('Image', { var: 'mist2', skin: 'ui/bg/trial_cloud_2.png', x: 380, bottom: FOOT + BOARD + 100, alpha: 0.16 }),
  node('Box', { centerX: 0, top: HEAD + 14, width: 330, height: 56 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'stageLabel', fontSize: 28, color: gold[100], centerX: 0, height: 54 }),
  ]),
  node('Sprite', { var: 'timeBox', x: 360, top: HEAD + 96 }),
  node('Box', { var: 'rankBox', x: 0, top: HEAD + 128, width: 270, height: 250, mouseThrough: true }),
  roundButton({ var: 'awardBtn', skin: 'ui/trial/round_chest.png', label: '獎勵', right: 14, top: HEAD + 14 }),
  roundButton({ var: 'shopBtn', skin: 'ui/trial/round_pouch.png', label: '商店', right: 14, top: HEAD + 114 }),
  roundButton({ var: 'forgeBtn', skin: 'ui/trial/round_hammer.png', label: '鍛造', right: 14, top: HEAD + 214 }),
  node('Box', { var: 'skillBox', left: 0, right: 0, bottom: FOOT + BOARD + 14, height: 90 }),
  node('Box', { left: 0, right: 0, bottom: FOOT, height: BOARD }, [
    board({ left: 8, right: 8, top: 0, bottom: 4 }),
    node('Box', { var: 'hurtBox', ...row, y: 14, height: 34 }),
    node('Box', { var: 'hurtHint', x: 32, y: 52, width: 250, height: 84 }),
    node('Box', { var: 'hurtAwards', x: 292, y: 52, width: 396, height: 84 }),
    node('Box', { var: 'rankLine', ...row, y: 148, height: 34 }),
    label({ text: '（每日0點結算）', fontSize: 20, color: onDark.soft, right: 32, y: 148, height: 34 }),
    node('Box', { var: 'rankHint', x: 32, y: 186, width: 250, height: 84 }),
    node('Box', { var: 'rankAwards', x: 292, y: 186, width: 396, height: 84 }),
  ]),
  titleBar({ title: '神樹', mark: '樹' }),
  bottomBar([backButton(), button({ var: 'attackBtn', label: '挑戰首領', right: 22, y: 17, width: 240 })]),
]);
