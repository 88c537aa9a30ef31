import { backButton, bottomBar, emptyNote, fullFrame, list, titleBar } from '@/component/layout';

export default fullFrame({}, [
  titleBar({ title: '排行榜', mark: '榜' }),
  list({ var: 'rankList', x: 24, y: 126, width: 672, height: 900, spaceY: 20 }),
  emptyNote({ text: '虛位以待', centerX: 0, centerY: 0 }),
  bottomBar([backButton()]),
]);
