/*
 * Adds a generated scene to the sheets and lets a player walk from one random place to another in
 * it. generate() describes the open ground and somewhere() picks places on it, and both ask
 * isWall, so that nobody is put into a wall. The sheets are extended before they are loaded, and
 * the map is in the loader's cache before the scene is filled and shown. A timed call looks for a
 * path across the whole map.
 */
import '@/model/meta/areas';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { MapFile } from '@/conf/MapFile';
import { addLayouts, Image, loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import miniMap from '@/modules/pve/scene/PveSceneMiniMapView.layout';
import { PveSceneView } from '@/modules/pve/scene/PveSceneView';
import { sheetsAsJson } from '../../world/sheets';
import { dice, type Scene, timed } from './Scene';

const ID = 9999;
const ME = 1;
const RAIN = 1;
const [WIDTH, HEIGHT, CELL] = [4000, 3000, 512];
/**
 * Rounded up, so that cells cover the edges too: 4000 / 512 gives 8 and 3000 / 512 gives 6, and
 * the last ones reach past the map.
 */
const [COLUMNS, ROWS] = [Math.ceil(WIDTH / CELL), Math.ceil(HEIGHT / CELL)];

/** The ground: squares, with walls between them that leave 500. */
const [ACROSS, DOWN] = [25, 24];
const [STEP_X, STEP_Y] = [WIDTH / ACROSS, HEIGHT / DOWN];
/**
 * Walls are single squares that never touch: columns 1, 4, 7 and so on, in odd rows only.
 */
const isWall = (x: number, y: number) => x % 3 === 1 && y % 2 === 1;

const [POINTS, GUARDS] = [60, 20];
const [PERSON, FIGHT] = [5, 1];
const PEOPLE = [110101, 110104, 110105, 110107, 110108];
const BEASTS = [410102, 420103, 440101];

const random = dice(7);

function generate(): MapFile {
  const polygons: number[][] = [];
  for (let y = 0; y < DOWN; y++) {
    for (let x = 0; x < ACROSS; x++) {
      const [left, top, right, bottom] = [x * STEP_X, y * STEP_Y, (x + 1) * STEP_X, (y + 1) * STEP_Y];
      // Walls exist only as gaps, since just the open squares are listed, 504 of 600. Corners run
      // from the top left through the top right: square (2, 1) is 320,125, 480,125, 480,250,
      // 320,250.
      if (!isWall(x, y)) polygons.push([left, top, right, top, right, bottom, left, bottom]);
    }
  }
  const size = { width: WIDTH, height: HEIGHT, cellWidth: CELL, cellHeight: CELL, cells: COLUMNS * ROWS };
  return { ...size, thumbScale: 0.25, polygons };
}

function somewhere(): { x: number; y: number } {
  const [x, y] = [Math.floor(random(ACROSS)), Math.floor(random(DOWN))];
  // Draws again after hitting a wall, which 96 of the 600 squares are. An open square gives its
  // middle, so (2, 1) becomes (400, 187.5).
  return isWall(x, y) ? somewhere() : { x: (x + 0.5) * STEP_X, y: (y + 0.5) * STEP_Y };
}

/** A large scene with many people, of whom some walk about, while the player walks all over it. */
export function walk(): Scene {
  ClientConfig.assets = '/assets/';
  AssetsUtil.init();
  addLayouts({ PveSceneMiniMapView: miniMap });
  const sheets = JSON.parse(sheetsAsJson());
  const look = { map: `dike_${WIDTH}x${HEIGHT}`, fog: true, defaultWeahter: RAIN };
  sheets.pveScene.push({ id: ID, name: '長堤', width: WIDTH, height: HEIGHT, ...look });
  for (let i = 0; i < POINTS; i++) {
    const kind =
      i < GUARDS ? { type: FIGHT, guardType: 1, assets: BEASTS[i % 3] } : { type: PERSON, assets: PEOPLE[i % 5] };
    // Ids run from 999900 to 999959, apart from the scene's own.
    sheets.pvePoint.push({ id: ID * 100 + i, name: `守堤人${i}`, scene: ID, dir: 4, ...somewhere(), ...kind });
  }
  GameConfig.load(sheets);

  const scene = GameData.pveData.getScene(ID)!;
  // Stored under the address of the scene's map, so that a request to the loader for it finds the
  // generated ground.
  loader.cacheRes(scene.getMapUrl(), generate());

  GameData.profile.setData({ id: ME, name: '行人', level: 5 });
  scene.initPoints();
  // The hero is read from the scene further down, so the list with him in it has to be set first.
  scene.setPlayerList([{ id: ME, ...somewhere(), bodyAssets: PEOPLE[0] }], ME);
  // The current scene and the entry in the dictionary have to be one and the same object.
  GameData.pveData.currScene = GameData.pveData.pveSceneDic[ID] = scene;
  const map = scene.map!;
  const hero = scene.role!;

  const view = new PveSceneView(new PveSceneContext());
  view.layout();
  view.setData(scene);
  view.miniMapView.setPveScene(scene);
  // In the game the main view has put its atlas on the card before the first step. Marks over people come from there.
  view.addChild(new Image('ui/main/icon_talk.png'));
  return {
    root: view,
    frame() {
      // While a walk is under way the frame does nothing, so a new goal never cuts it short.
      if (hero.path) return;
      const to = somewhere();
      view.pathPointTo(to.x, to.y);
    },
    calls: {
      'a path from corner to corner': {
        limit: 2,
        run: () => {
          const times = Array.from({ length: 9 }, () => timed(() => map.findPath(80, 60, WIDTH - 80, HEIGHT - 60)));
          // The fifth of nine sorted times is the median, so a few slow runs don't change the
          // result. Without the comparison, sort would order the numbers as text.
          return times.sort((a, b) => a - b)[4];
        },
      },
    },
  };
}
