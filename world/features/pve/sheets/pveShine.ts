import { type RowOf, sheet } from '../../../game/sheet';
import { FIGURE } from '../art/machines';

export default sheet<RowOf<'pveShine'>>(
  [
    { id: 10090061, name: '流光', scene: 1009, x: 640, y: 690, assets: FIGURE.shine },
    { id: 10090062, name: '流光', scene: 1009, x: 1960, y: 1150, assets: FIGURE.shine },
  ],
  { scene: 'pveScene', assets: 'assets' },
);
