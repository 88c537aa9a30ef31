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
  roundButton,
  scrollPanel,
  smallButton,
  title,
  titleBar,
} from '@/component/layout';

const [HEAD, SHELF, FOOT, BOARD] = [84, 108, 106, 216];

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/yama_sky.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'cloud1', skin: 'ui/bg/trial_cloud_1.png', x: 60, top: 260, alpha: 0.8, mouseEnabled: false }),
  node('Image', { var: 'cloud2', skin: 'ui/bg/trial_cloud_2.png', x: 420, top: 620, alpha: 0.8, mouseEnabled: false }),
  node('Image', { var: 'cloud3', skin: 'ui/bg/trial_cloud_3.png', x: 300, top: 900, alpha: 0.8, mouseEnabled: false }),
  node('Image', { var: 'cloud4', skin: 'ui/bg/trial_cloud_4.png', x: 90, top: 440, alpha: 0.8, mouseEnabled: false }),
  scrollPanel({
    var: 'pointPanel',
    keepsMiddle: true,
    left: 0,
    right: 0,
    top: HEAD + SHELF - 8,
    bottom: FOOT + BOARD - 8,
  }),
  node('Box', { left: 0, right: 0, top: HEAD - 4, height: SHELF }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'stageLabel', fontSize: 30, color: gold[100], x: 300, height: SHELF }),
    roundButton({ var: 'awardBtn', skin: 'ui/trial/round_box.png', label: '每日獎勵', right: 212, y: 12 }),
    roundButton({ var: 'shopBtn', skin: 'ui/trial/round_stall.png', label: '商店', right: 115, y: 12 }),
    roundButton({ var: 'forgeBtn', skin: 'ui/trial/round_hammer.png', label: '鍛造', right: 18, y: 12 }),
  ]),
  node('Box', { var: 'rankBox', x: 0, top: HEAD, width: 270, height: 250, mouseThrough: true }),
  node('Box', { left: 0, right: 0, bottom: FOOT, height: BOARD }, [
    board({ left: 8, right: 8, top: 0, bottom: 4 }),
    node('Box', { var: 'infoBg', x: 32, y: 10, width: 540, height: 44 }),
    smallButton({ var: 'infoBtn', kind: 'secondary', label: '詳情', right: 32, y: 11, width: 92, height: 42 }),
    node('Box', { var: 'textBox', x: 32, y: 60, width: 440, height: 36 }),
    node('Box', { var: 'hintBox', x: 32, y: 70, width: 656, height: 120 }),
    checkBox({ var: 'selectBtn', label: '自動挑戰', labelColors: onDark.text, right: 40, y: 64 }),
    node('Box', { var: 'awardView', x: 32, y: 106, width: 656, height: 96 }, [
      title({ var: 'awardLabel', text: '通關獎勵', fontSize: 22, color: gold[100], x: 0, height: 88 }),
      node('Box', { var: 'awardBox', x: 108, width: 548, height: 88 }),
    ]),
  ]),
  titleBar({ title: '神樹', mark: '樹' }, [iconButton('rule', { var: 'ruleBtn', x: 180, y: 13 })]),
  bottomBar([
    backButton(),
    node('Sprite', { var: 'cdBox', x: 128, y: 36 }),
    button({ var: 'attackBtn', label: '挑戰關卡', pays: true, right: 22, y: 17, width: 240 }),
    button({ var: 'nextBtn', label: '前往下一段', right: 22, y: 17, width: 240, visible: false }),
  ]),
]);
