import { InnPoint } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsOf } from '../art/figures';
import { CHAIR, DOOR, GATE, pieces, ROOM, SCENE, tables } from '../plan';

type Row = RowOf<'pvePoint'>;

const [FURNITURE, SCENERY] = [3, 30];
const [RIGHT, LEFT] = [4, 6];

const thing = (id: number, name: string, figure: string, x: number, y: number, more: Row = {}): Row => ({
  id,
  name,
  type: SCENERY,
  scene: SCENE,
  x,
  y,
  dir: RIGHT,
  assets: assetsOf(figure),
  hideName: true,
  ...more,
});
/** The client shows it when the player owns it. */
const furniture: Row = { type: FURNITURE, hide: true };

/** Somebody stands there at times. */
const place = (id: number, name: string, x: number, y: number, dir = LEFT): Row => ({
  id,
  name,
  type: SCENERY,
  scene: SCENE,
  x,
  y,
  dir,
  hide: true,
});

/** A table's point is followed by those of its chairs, and then by those of the waiters who serve there. */
export default sheet<Row>([
  place(20019001, '門外', DOOR.x, DOOR.y),
  place(InnPoint.PAY, '結帳處', 738, 618),
  place(InnPoint.WAITERS, '後廚', 1100, 520),
  place(InnPoint.MANAGER, '掌櫃', 490, 558, RIGHT),
  place(InnPoint.MAZE_VISITOR, '探險客', 150, 760, RIGHT),
  place(InnPoint.FESTIVAL_MERCHANT, '節慶商人', 1330, 880),
  place(InnPoint.MERCHANT, '行腳商人', 1150, 626),
  place(InnPoint.FEAST_HOST, '宴席主人', 290, 680, RIGHT),
  place(20019511, '堂中', 660, 890),
  place(20019512, '過道', 980, 890),
  place(20019513, '牆角', 330, 1060, RIGHT),

  thing(20019002, '大門', 'gate', GATE.x, GATE.y),
  thing(20019003, '貓', 'cat', 1340, 690),
  thing(InnPoint.TILL, '錢箱', 'till', 634, 526, { parent: pieces[0].point }),
  thing(InnPoint.TRAIN, '練功房', 'trainDoor', 114, ROOM.wall + 4),
  thing(InnPoint.GU, '靈蠱', 'guJar', 170, 1130),

  ...pieces.map(({ point, name, figure, x, y }) => thing(point, name, figure, x, y, furniture)),
  ...tables.flatMap(({ point, name, x, y }) => [
    thing(point, name, 'table', x, y, furniture),
    thing(point + 1, '凳', 'stool', x - CHAIR.aside, y - CHAIR.behind, furniture),
    thing(point + 2, '凳', 'stool', x + CHAIR.aside, y - CHAIR.behind, { ...furniture, dir: LEFT }),
    place(point + 3, '桌邊', x - 22, y - 44),
    place(point + 4, '桌邊', x + 22, y - 44, RIGHT),
  ]),
]);
