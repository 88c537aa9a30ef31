import { backButton, bottomBar, fullFrame, list, titleBar } from '@/component/layout';

export default fullFrame({}, [
  titleBar({ title: '職業', mark: '業' }),
  list({ var: 'careerList', x: 14, width: 692, top: 98, bottom: 120, repeatX: 1, spaceY: 12 }),
  bottomBar([backButton()]),
]);
