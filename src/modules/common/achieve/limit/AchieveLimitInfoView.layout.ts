import { backButton, bottomBar, fullFrame, gold, iconButton, node, title, titleBar } from '@/component/layout';
import { skins } from '@/component/layout/skins';
import { arrow } from './arrows';

export default fullFrame({}, [
  node('Box', { var: 'limitPanel', left: 0, right: 0, top: skins.lacquerTop.height, bottom: 0 }),
  titleBar({ title: '限時成就', mark: '成' }, [iconButton('rule', { var: 'ruleBtn', right: 20, y: 14 })]),
  node('Box', { left: 0, right: 0, bottom: 292, height: 56, mouseThrough: true }, [
    arrow('leftBtn', -1, { x: 30, y: 0 }),
    arrow('rightBtn', 1, { x: 634, y: 0 }),
  ]),
  bottomBar([backButton(), title({ var: 'pageLabel', color: gold[100], centerX: 0, y: 36, height: 44 })]),
]);
