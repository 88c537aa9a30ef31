import { backButton, bottomBar, fullFrame, label, list, onPaper, titleBar } from '@/component/layout';

export default fullFrame({}, [
  titleBar({ title: '排行榜', mark: '榜' }),
  list({ var: 'rankList', x: 24, y: 126, width: 672, height: 900, spaceY: 14 }),
  label({ var: 'emptyLabel', text: '虛位以待', fontSize: 26, color: onPaper.soft, centerX: 0, centerY: 0 }),
  bottomBar([backButton()]),
]);
