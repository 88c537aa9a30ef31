import { type RowOf, sheet } from '../../../game/sheet';

/** Places of the world map "pveworld". 石磨谷 has no way in of its own, so the player chooses a scene there. */
export default sheet<RowOf<'pvePlace'>>(
  [
    { id: 1, name: '霧燈渡', x: 570, y: 1440, defaultScene: 1001 },
    { id: 2, name: '石磨谷', x: 980, y: 800 },
  ],
  { defaultScene: 'pveScene' },
);
