import {
  backButton,
  board,
  bottomBar,
  label,
  node,
  onDark,
  painting,
  roundButton,
  scrollPanel,
  titleBar,
} from '@/component/layout';

const [HEAD, FOOT, BAND] = [84, 106, 178];

export default node('View', { width: 720 }, [
  painting(),
  scrollPanel({ var: 'pointPanel', left: 0, right: 0, top: HEAD, bottom: FOOT + BAND }),
  node('Image', { var: 'cloud1', skin: 'ui/bg/trial_cloud_1.png', x: 60, top: 180, alpha: 0.3, mouseEnabled: false }),
  node('Image', { var: 'cloud2', skin: 'ui/bg/trial_cloud_2.png', x: 420, top: 420, alpha: 0.24, mouseEnabled: false }),
  node('Image', { var: 'cloud3', skin: 'ui/bg/trial_cloud_1.png', x: 300, top: 660, alpha: 0.2, mouseEnabled: false }),
  node('Image', { var: 'cloud4', skin: 'ui/bg/trial_cloud_2.png', x: 10, top: 860, alpha: 0.3, mouseEnabled: false }),
  roundButton({ var: 'guMuSoulBtn', skin: 'ui/trial/round_orb.png', label: '化靈', x: 14, top: HEAD + 14 }),
  node('Box', { var: 'awardBg', left: 0, right: 0, bottom: FOOT, height: BAND }, [
    board({ left: 8, right: 8, top: 0, bottom: 4 }),
    node('Box', { var: 'awardBox', x: 36, y: 16, width: 648, height: 112 }),
    label({
      text: '全部關卡三星通關即可領取所有獎勵',
      fontSize: 20,
      color: onDark.soft,
      centerX: 0,
      bottom: 12,
      height: 30,
    }),
  ]),
  titleBar({ title: '第1境', mark: '蠱' }),
  bottomBar([backButton()]),
]);
