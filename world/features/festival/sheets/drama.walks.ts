import { sheet } from '../../../game/sheet';
import type { DramaRow } from '../../pve/sheets/drama';

const PLAYER = 10009501;
const WEAVER = 10010003;
const [OPEN_TRANSITION, CLOSE_LIGHT] = [8, 64];

/** What is seen at the end of a walk. Nobody comes near enough to set it off by himself: the walk does. */
export default sheet<DramaRow>([
  {
    id: 5018200,
    type: 2,
    scene: 1005,
    x: 0,
    y: 0,
    radius: 1,
    flags: OPEN_TRANSITION | CLOSE_LIGHT,
    actionList: [
      {
        centerTarget: WEAVER,
        dialogues: [5018230],
        npcList: [
          { templateId: WEAVER, locX: 1860, locY: 640, dir: 4 },
          { templateId: PLAYER, locX: 1970, locY: 680, dir: 6 },
        ],
      },
    ],
  },
]);
