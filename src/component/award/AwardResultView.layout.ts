import { list, node, panel, skin, smallButton, title } from '@/component/layout';
import { paper, seal } from '@/component/layout/tokens';

/** The awards come up in front of the disc. */
export default node('View', { width: 720, height: 360 }, [
  node('Sprite', { var: 'raysView', x: 360, y: 0 }),
  skin('discHalo', { var: 'halo', x: 360, y: 0, anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 }),
  skin('disc', { var: 'disc', x: 360, y: 0, anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 }),
  title({
    var: 'titleLabel',
    text: '獲得',
    fontSize: 76,
    color: paper[50],
    stroke: 8,
    strokeColor: seal[700],
    centerX: 0,
    y: -104,
  }),
  panel({ var: 'bg', width: 672, height: 360, anchorX: 0.5, centerX: 0, top: 0, bottom: 0, ridge: false }),
  list({ var: 'awardList', scroll: 'y', spaceX: 20, spaceY: 12 }),
  smallButton({ var: 'shareBtn', label: '分享', visible: false, centerX: 0, bottom: -124 }),
]);
