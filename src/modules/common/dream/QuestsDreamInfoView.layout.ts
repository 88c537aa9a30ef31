/*
 * Lays out the dream screen, from the painted ground up to the bottom bar. The var names become
 * the fields of the view through Named, so a renamed node must be renamed there too.
 */
import { backButton, bottomBar, button, iconButton, list, node, painting, titleBar, veil } from '@/component/layout';

/**
 * The closed picture and the progress strip nearly share a place, since one shows at a time.
 * Inside the strip 16 + 408 + 16 makes 440.
 */
export default node('View', { width: 720 }, [
  painting(),
  node('Box', { var: 'skyBox', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'titleView', centerX: 0, y: 104 }),
  node('Image', { var: 'poemView', x: 20, centerY: -230 }),
  iconButton('rule', { var: 'ruleBtn', right: 18, y: 100 }),
  node('Image', { var: 'noOpenImg', skin: 'dream/closed.png', centerX: 0, bottom: 330 }),
  node('Box', { var: 'progressView', centerX: 0, bottom: 344, width: 440, height: 48 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'progressBox', x: 16, width: 408, height: 48 }),
  ]),
  list({
    var: 'questsList',
    scroll: 'x',
    centerX: 0,
    bottom: 114,
    height: 220,
    repeatY: 1,
    spaceX: 12,
    margin: '12,8,12,8',
  }),
  titleBar({ title: '夢境', mark: '夢' }),
  bottomBar([
    backButton(),
    button({ var: 'awardBtn', kind: 'secondary', label: '結局獎勵', x: 230, bottom: 12 }),
    button({ var: 'recallBtn', label: '入夢', x: 474, bottom: 12 }),
  ]),
]);
