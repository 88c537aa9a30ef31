/*
 * Stretches the scrolling tree between title and bottom bar, 240 from the top and 106 from the
 * bottom. Only the tree box moves with it, and the view sets that box's height from the number of
 * rows.
 */
import {
  backButton,
  bottomBar,
  button,
  iconButton,
  label,
  node,
  onDark,
  scrollPanel,
  titleBar,
} from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/dream_stages_bg.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'titleView', centerX: 0, y: 104 }),
  scrollPanel({ var: 'stagePanel', width: 720, top: 240, bottom: 106 }, [node('Box', { var: 'treeBox', width: 720 })]),
  iconButton('rule', { var: 'ruleBtn', right: 18, y: 100 }),
  titleBar({ title: '夢境', mark: '夢' }),
  bottomBar([
    backButton(),
    label({ var: 'countLabel', fontSize: 24, color: onDark.soft, x: 126, y: 36, height: 40 }),
    button({ var: 'awardBtn', kind: 'secondary', label: '結局獎勵', x: 474, bottom: 12 }),
  ]),
]);
