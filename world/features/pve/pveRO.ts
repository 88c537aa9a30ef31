/*
 * Answers the client's calls for moving through scenes and starting fights there. Entering departs
 * from the old scene, lets enterScene check and set the new one, and only then pushes arrivals,
 * looks and shines. A move replaces the stored walk before it is shown, and a won fight of the
 * three kinds here passes the point before the quests hear of it. Scenes, paths and passed points
 * are kept by the scenes module, so nothing is stored in this one.
 */
import { flag, int, listOf, number, optional, record } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { type FightKind, openFight } from '../fight/fights';
import { pointWon } from '../quests/quests';
import { findsOf, showShines } from './finds';
import { stopIdling } from './idling';
import { arrive, CAME, depart, LEFT, showWalk, WALKS } from './presence';
import {
  enterScene,
  isBeaten,
  passPoint,
  placeOf,
  progressOf,
  scenesOf,
  showPoints,
  shutOrOpen,
  storyScenes,
  walk,
} from './scenes';

const ENTERED = 2101;
const LOOKS = 2110;
const FOLLOWER_STANDS = 4803;
const WEATHER = 105;
const CLEAR_PLACES = 21101;
const [LOCKED_EXIT, LOCKED_PLACE] = [2111, 2114] as const;

/** Actions of quests that lock and free an exit and a place. */
const [LOCK_EXIT, UNLOCK_EXIT, LOCK_PLACE, UNLOCK_PLACE] = [8, 9, 10, 12];

/** Kinds of fights. */
const [STORY, PERSON, BRANCH] = [1, 5, 14];

const STRANGER = 9;
const STAYS_MS = 5000;

/** Without a dialogue the lock goes. */
function lock(
  player: Player,
  code: typeof LOCKED_EXIT | typeof LOCKED_PLACE,
  [on, off]: [number, number],
  value: string,
) {
  // For "12 900" this locks entry 12 with dialogue 900; a plain "12" leaves the dialogue at 0 and
  // so sends the off type.
  const [entryTemplateId, dialogueTemplateId = 0] = value.split(' ').map(Number);
  player.push(code, { type: dialogueTemplateId ? on : off, entryTemplateId, dialogueTemplateId });
}

const path = listOf(record({ x: number, y: number }));

const atPoint: FightKind = {
  beaten(player, point) {
    // Passing comes first, so the point is already among the beaten ones when pointWon runs.
    // passPoint returns early for points whose type is neither 1 nor 10, and then only pointWon
    // has an effect.
    passPoint(player, point);
    pointWon(player, point);
  },
};

export default remote({
  methods: {
    enter: takes([int, optional(int, 0), optional(flag, false)], (player, sceneId, exitId, _force) => {
      depart(player);
      stopIdling(player);
      const targetPos = enterScene(player, sceneId, exitId);
      // Read after enterScene, which stores a new path; taken earlier, this would be the old walk.
      const { path, npcSpcPos, npcAssets } = scenesOf(player);
      // The player is listed at the start of his path: the exit he comes through, or the spot
      // where he stands when targetPos is null.
      const playerList = [{ id: player.profile.id, ...path[0] }, ...arrive(player)];
      if (targetPos) showWalk(player, path);
      player.push(ENTERED, { ...progressOf(player, sceneId), playerList, targetPos, showDialogue: 0, npcSpcPos });
      if (Object.keys(npcAssets).length) player.push(LOOKS, { npcAssets });
      showShines(player, sceneId);
    }),

    move: takes([path], (player, way) => {
      walk(player, way);
      showWalk(player, way);
    }),

    stopMove: takes([], (player) => {
      const place = placeOf(player);
      if (!place) return;
      // For a path of one point placeOf gives that point however much time has passed, so the
      // player stands still.
      walk(player, [place]);
      showWalk(player, [place]);
    }),

    /** Somebody who follows for fun stands elsewhere now. */
    changeNpcSpcPos: takes([int, int, int, flag, int], (player, id, x, y) => {
      scenesOf(player).npcSpcPos[needRow('pvePoint', id).id!] = { x, y };
      player.push(FOLLOWER_STANDS, { id, x, y });
    }),

    /** The player has seen the clouds lift over a place of the world map. */
    worldCloudChange: takes([int], (player, place) => {
      const { clearPlaces } = scenesOf(player);
      if (!clearPlaces.includes(needRow('pvePlace', place).id!)) clearPlaces.push(place);
      player.push(CLEAR_PLACES, clearPlaces);
    }),

    attack: takes([int, int], (player, point) => {
      // A point without pre reads as 0 and asks for no earlier victory.
      const { pre = 0 } = needRow('pvePoint', point);
      if (pre && !isBeaten(player, pre)) player.refuse('前置關卡未通關');
      openFight(player, STORY, point);
    }),
    attackNpc: takes([int], (player, point) => openFight(player, PERSON, point)),
    branchPointFight: takes([int], (player, point) => openFight(player, BRANCH, point)),
  },

  leave: depart,

  fights: { [STORY]: atPoint, [PERSON]: atPoint, [BRANCH]: atPoint },

  switches: {
    '隱藏人物 (id)': (player, id) => showPoints(player, [], [Number(id)]),
    '顯示人物 (id)': (player, id) => showPoints(player, [Number(id)], []),
    '換人物外觀 (id 外觀)': (player, value) => {
      const [id, assets = 0] = value.split(' ').map(Number);
      player.push(LOOKS, { npcAssets: { [id]: assets } });
    },
    '鎖住出口 (id 對話)': (player, value) => lock(player, LOCKED_EXIT, [LOCK_EXIT, UNLOCK_EXIT], value),
    '鎖住地點 (任務動作 對話)': (player, value) => lock(player, LOCKED_PLACE, [LOCK_PLACE, UNLOCK_PLACE], value),
    '鎖住或解開場景 (id)': (player, id) => shutOrOpen(player, Number(id)),
    '天氣 (id)': (player, id) => player.push(WEATHER, Number(id)),
    有人走過: (player) => {
      const { x, y } = placeOf(player) ?? { x: 0, y: 0 };
      const stranger = { id: STRANGER, name: '過路人', bodyAssets: 110106, x: x + 160, y };
      player.push(CAME, stranger);
      // The stranger crosses the player's place: with the player at x 500 he starts at 660, where
      // CAME put him, and ends at 340.
      player.push(WALKS, [STRANGER, [stranger, { x: x - 160, y }]]);
      player.world.after(STAYS_MS, () => player.push(LEFT, STRANGER));
    },
  },

  // Progress is worked out anew on each call, so open and nextPoint follow from the points passed
  // by then.
  areas: (player) => ({
    pveData: {
      scenes: storyScenes().map(({ id }) => progressOf(player, id!)),
      clearPlaces: scenesOf(player).clearPlaces,
      sceneAwards: findsOf(player).sceneAwards,
    },
  }),
});
