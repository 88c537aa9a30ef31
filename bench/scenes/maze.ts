/*
 * Walks a hero through a generated maze level with the scene view, its panels and the map all on
 * show. layOut() replaces the room and point sheets before the configuration loads, outfit() fills
 * the run and the item pack, and drop() scatters things around the hero once the view has its
 * data. After that the frame callback keeps everything going: it renews the clouds, gives the hero
 * a new goal when he has none, and brings back guards that have fallen behind. Places are drawn
 * from one shared dice, so an additional draw anywhere shifts the ones that follow.
 */
import '@/model/meta/areas';
import { CloudView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { addLayouts, loader, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { MazeData } from '@/model/meta/maze/MazeData';
import { MazeDropItemRenderer } from '@/modules/pve/maze/scene/MazeDropItemRenderer';
import type { MazeLevelView } from '@/modules/pve/maze/scene/MazeLevelView';
import layout from '@/modules/pve/maze/scene/MazePanelsView.layout';
import { MazeSceneView } from '@/modules/pve/maze/scene/MazeSceneView';
import { MazeSceneNavigateView } from '@/modules/pve/maze/scene/popups/MazeSceneNavigateView';
import mapLayout from '@/modules/pve/maze/scene/popups/MazeSceneNavigateView.layout';
import { sheetsAsJson } from '../../world/sheets';
import { dice, type Scene } from './Scene';

const [MAZE, LEVEL, OPEN] = [2002, 1, 1];
const [ROOM, COLUMNS, ROWS] = [1024, 4, 3];
const MIST = 4;
const [POINTS, GUARDS] = [30, 8];
const BEASTS = [410103, 420104, 440105];
const CHEST = 610105;
/** As far from the hero as guards begin to chase, and let him go. */
const [NEAR, LOST] = [180, 300];

const random = dice(5);
/**
 * Rooms count from 0 here, row by row: room 6 is column 2 of row 1, with its middle at (2560,
 * 1536). The ids in the sheets are one higher.
 */
const middle = (room: number) => ({
  x: ((room % COLUMNS) + 0.5) * ROOM,
  y: (Math.floor(room / COLUMNS) + 0.5) * ROOM,
});

/** The level in place of those of the game. */
function layOut() {
  // Parsed anew on each call, so the replacements below touch only the object that is returned.
  const sheets = JSON.parse(sheetsAsJson());
  sheets.mazeRoom = Array.from({ length: COLUMNS * ROWS }, (_, i) => {
    const [ox, oy] = [(i % COLUMNS) * ROOM, Math.floor(i / COLUMNS) * ROOM];
    // One digit for each side with a neighbour, in the order up, right, down, left. Room 0 in the
    // top left corner gives 0110, and room 5 in the middle gives 1111.
    const ways = [oy > 0, i % COLUMNS < COLUMNS - 1, i + COLUMNS < COLUMNS * ROWS, ox > 0].map(Number).join('');
    const look = { map: `maze_mill_${ways}_${i}`, weathers: [MIST], defaultWeahter: MIST };
    return { id: i + 1, maze: MAZE, level: LEVEL, ox, oy, width: ROOM, height: ROOM, ...look };
  });
  sheets.mazePoint = Array.from({ length: POINTS }, (_, i) => {
    // Points go round the rooms, so with 30 points for 12 rooms some share a middle: points 0, 12
    // and 24 all start in room 0.
    const place = middle(i % (COLUMNS * ROWS));
    // Guards have to come first, since the frame callback takes the first GUARDS entries of the
    // view's point list for them.
    const kind =
      i < GUARDS
        ? { type: MazePointType.MONSTER, assets: BEASTS[i % 3], path: [place] }
        : { type: MazePointType.BOX, assets: CHEST };
    return { id: i + 1, name: `磨影${i}`, room: (i % (COLUMNS * ROWS)) + 1, dir: 4, ...place, ...kind };
  });
  return sheets;
}

const HEROES = 12;
const PROPS = 82;
const DROPS = 10;

/** A run with heroes, blessings, targets and props. */
function outfit(): void {
  const { mazeData, itemData } = GameData;
  const heroes = GameConfig.getSheetList('warrior', 'id').slice(0, HEROES);
  // Twelve heroes would have 60 to 71 of 100 hp, the first six of them in the formation. Targets
  // are narrowed to this maze and level, while blessings are taken from the whole sheet.
  mazeData.setRun({
    templateId: MAZE,
    flags: OPEN | MazeData.FLAG_MONSTERS | MazeData.FLAG_BOXES,
    useItemMap: {},
    openBoxNum: 0,
    killPointNum: 0,
    warriorList: heroes.map(({ id }, i) => ({ templateId: id, hp: 60 + i, totalHp: 100, onFormation: i < 6 })),
    buffList: GameConfig.getSheetList('mazeBuff', 'id').map(({ id }) => ({ templateId: id, count: 2 })),
    targetList: GameConfig.getSheetList('mazeTarget', 'id')
      .filter(({ maze, level }) => maze === MAZE && level === LEVEL)
      .map(({ id }) => ({ id, num: 1 })),
  });
  // The pack is chosen by the category of the item, not by its id. maze() hands the same pack to
  // the panels.
  for (const { id } of GameConfig.getSheetList('item', 'id').filter(
    (item) => item.getItemCategoryTemplate().packIndex === PROPS,
  )) {
    itemData.getItemPack(PROPS).addItem(Item.createBy(id, 3));
  }
}

/** Things lie around the hero to be picked up. */
function drop({ dynamicLayer, dropItemList }: MazeLevelView, { x, y }: { x: number; y: number }): void {
  for (const prop of GameConfig.getSheetList('item', 'id').slice(0, DROPS)) {
    const thing = dynamicLayer.addChild(new MazeDropItemRenderer(AwardItem.create({ id: prop.id, num: 2 }), { x, y }));
    // Taking off half of each range puts the hero in the middle of the spread.
    thing.show(x + random(500) - 250, y + random(300) - 150);
    // Adding it to the layer only shows it, so the item list of the level has to get it as well.
    dropItemList.push(thing);
  }
}

/**
 * The hero walks all over a level under clouds, and its guards are always behind him. All panels show, things lie on the ground,
 * and the map is open.
 */
export async function maze(): Promise<Scene> {
  ClientConfig.assets = '/assets/';
  AssetsUtil.init();
  addLayouts({ MazePanelsView: layout, MazeSceneNavigateView: mapLayout });
  // Comes before all that looks up templates, here and in outfit(), since those lookups read what
  // is loaded now.
  GameConfig.load(layOut());
  const { mazeData, profile } = GameData;
  profile.setData({ id: 1, name: '行人', level: 50 });
  const rooms = Array.from({ length: COLUMNS * ROWS }, (_, i) => ({ templateId: i + 1, entered: false }));
  // The lookup counts on layOut() having made a room for each id from 1 to 12.
  const grounds = rooms.map(({ templateId }) =>
    AssetsUtil.getMapInfoUrl(GameConfig.getMazeRoomTemplate(templateId)!.map),
  );
  await new Promise<unknown>((loaded) => loader.load(grounds, loaded));
  mazeData.setData({ mazeList: [{ templateId: MAZE, openType: 1 }], templateId: MAZE });
  outfit();
  const points = Array.from({ length: POINTS }, (_, i) => ({ templateId: i + 1 }));
  // The hero starts in the middle of room 0, at (512, 512). His role is read from the data only
  // after this.
  mazeData.setLevel({ level: LEVEL, rooms, points, gears: [], role: { ...middle(0), dir: 4 } });

  const root = new Sprite();
  const view = root.addChild(new MazeSceneView());
  view.layout();
  view.setData(mazeData);
  const hero = mazeData.role!;
  view.panels.setItemPack(GameData.itemData.getItemPack(PROPS));
  drop(view.level, hero);
  const map = root.addChild(new MazeSceneNavigateView());
  map.layout();
  map.setData(mazeData);
  let clouds: CloudView | null = null;
  return {
    root,
    frame() {
      // Makes the first clouds and then new ones whenever the last have been destroyed. Being
      // added last, they lie above both the scene and the map.
      if (!clouds || clouds.destroyed) {
        clouds = root.addChild(new CloudView());
        clouds.start(null);
      }
      // A new goal is chosen only when the last walk is over. It lies 120 below the middle of a
      // room and a little to one side, so for room 0 its y is 632.
      if (!hero.path) {
        const to = middle(Math.floor(random(COLUMNS * ROWS)));
        view.pathTo(to.x + random(300) - 150, to.y + 120);
      }
      // Comes before the loop, which puts the guards into the current scene.
      mazeData.checkRoom();
      for (const figure of view.level.pointViewList.slice(0, GUARDS)) {
        const { point } = figure;
        // Done for near guards too, before the distance is checked, so that they follow the hero
        // from room to room.
        point.scene = mazeData.currentScene!;
        // The gap between the two distances keeps guards from jumping all the time: one set down
        // about 180 away must fall back to 300 before it is moved again.
        if (Math.hypot(point.x - hero.x, point.y - hero.y) < LOST) continue;
        const angle = random(2 * Math.PI);
        // The old path leads on from the place the guard is about to leave, so it is dropped
        // before the move.
        point.setPath(null);
        // Picks a point on a circle around the hero, at angle 0 the one 180 to his right, and uses
        // what findNear answers for it. The figure is placed after the point has taken over that
        // position.
        const place = mazeData.map.findNear(hero.x + Math.cos(angle) * NEAR, hero.y + Math.sin(angle) * NEAR);
        Object.assign(point, place);
        figure.place();
        figure.followNeedCheck = true;
      }
    },
  };
}
