/*
 * Lays out the roster: a list of four columns that grows with the screen's height, and a small
 * button above its right end.
 */
import { list, node, smallButton } from '@/component/layout';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  list({
    var: 'listView',
    x: 0,
    width: 720,
    top: 174,
    bottom: 106,
    repeatX: 4,
    spaceX: 9,
    spaceY: 14,
    margin: '10,14,14,14',
  }),
  smallButton({ var: 'formationBtn', kind: 'secondary', label: '陣容', x: 596, y: 106, width: 108 }),
]);
