import {
  backButton,
  board,
  bottomBar,
  button,
  checkBox,
  gold,
  iconButton,
  node,
  onDark,
  plate,
  roundButton,
  scrollPanel,
  smallButton,
  title,
  titleBar,
  veil,
} from '@/component/layout';

const [HEAD, FOOT, BOARD] = [84, 106, 172];

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/yama_sky.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'cloud1', skin: 'ui/bg/trial_cloud_1.png', x: 60, top: 260, alpha: 0.8, mouseEnabled: false }),
  node('Image', { var: 'cloud2', skin: 'ui/bg/trial_cloud_2.png', x: 420, top: 620, alpha: 0.8, mouseEnabled: false }),
  node('Image', { var: 'cloud3', skin: 'ui/bg/trial_cloud_3.png', x: 300, top: 900, alpha: 0.8, mouseEnabled: false }),
  node('Image', { var: 'cloud4', skin: 'ui/bg/trial_cloud_4.png', x: 90, top: 440, alpha: 0.8, mouseEnabled: false }),
  scrollPanel({ var: 'pointPanel', left: 0, right: 0, top: HEAD, bottom: FOOT + BOARD - 8 }),
  node('Box', { x: 300, top: HEAD + 14, width: 170, height: 56 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'stageLabel', fontSize: 30, color: gold[100], centerX: 0, height: 54 }),
  ]),
  node('Box', { var: 'rankBox', x: 0, top: HEAD + 12, width: 270, height: 250, mouseThrough: true }),
  roundButton({ var: 'awardBtn', skin: 'ui/trial/round_chest.png', label: '每日獎勵', right: 14, top: HEAD + 14 }),
  roundButton({ var: 'shopBtn', skin: 'ui/trial/round_pouch.png', label: '商店', right: 14, top: HEAD + 114 }),
  roundButton({ var: 'forgeBtn', skin: 'ui/trial/round_hammer.png', label: '鍛造', right: 14, top: HEAD + 214 }),
  node('Box', { left: 0, right: 0, bottom: FOOT + BOARD + 4, height: 50, mouseThrough: true }, [
    node('Box', { var: 'infoBg', centerX: 0, height: 50 }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Sprite', { var: 'infoView' }),
      smallButton({ var: 'infoBtn', kind: 'secondary', label: '詳情', right: 6, centerY: 0, width: 84, height: 40 }),
    ]),
  ]),
  node('Box', { left: 0, right: 0, bottom: FOOT, height: BOARD }, [
    board({ left: 8, right: 8, top: 0, bottom: 4 }),
    node('Box', { var: 'textBox', x: 32, y: 14, width: 440, height: 36 }),
    node('Box', { var: 'hintBox', x: 32, y: 20, width: 656, height: 126 }),
    checkBox({ var: 'selectBtn', label: '自動挑戰', labelColors: onDark.text, right: 40, y: 18 }),
    node('Box', { var: 'awardView', x: 32, y: 60, width: 656, height: 96 }, [
      title({ var: 'awardLabel', text: '通關獎勵', fontSize: 22, color: gold[100], x: 0, height: 88 }),
      node('Box', { var: 'awardBox', x: 108, width: 548, height: 88 }),
    ]),
  ]),
  titleBar({ title: '神樹', mark: '樹' }, [iconButton('rule', { var: 'ruleBtn', x: 180, y: 13 })]),
  bottomBar([
    backButton(),
    node('Sprite', { var: 'cdBox', x: 128, y: 36 }),
    button({ var: 'attackBtn', label: '挑戰關卡', right: 22, y: 17, width: 240 }),
    button({ var: 'nextBtn', label: '前往下一段', right: 22, y: 17, width: 240, visible: false }),
  ]),
]);
