import { heading, label, node, panel, skin, title } from '@/component/layout';
import { seal } from '@/component/layout/tokens';

/** The signs of what is new stand before the sun. */
export default node('View', { width: 720, height: 250 }, [
  skin('discHalo', { var: 'halo', x: 360, y: -70, anchorX: 0.5, anchorY: 0.5, scaleX: 1.7, scaleY: 1.7 }),
  skin('disc', { x: 360, y: -70, anchorX: 0.5, anchorY: 0.5, scaleX: 1.7, scaleY: 1.7 }),
  panel({ var: 'bg', width: 672, height: 250, anchorX: 0.5, centerX: 0, top: 0, bottom: 0, ridge: false }),
  heading({ text: '新功能開啟', fontSize: 24, centerX: 0, y: 46, width: 500 }),
  title({ var: 'nameLabel', fontSize: 44, color: seal[500], centerX: 0, y: 88, height: 56 }),
  label({
    var: 'descLabel',
    fontSize: 22,
    align: 'center',
    wordWrap: true,
    leading: 5,
    x: 76,
    y: 156,
    width: 568,
  }),
]);
