/*
 * Handles what a player finds in the scenes: gears, boxes, shining points and the awards for
 * passed scenes. The methods check place and progress first, then note the find in the player's
 * own state, and give the goods after that. A box that wakes a monster takes two rounds:
 * openSceneBox opens it once, attackSceneBox starts the fight, and the victory leads back to
 * openBox.
 */
import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { openFight } from '../fight/fights';
import { progress, questsOf } from '../quests/quests';
import { findsOf, showShines } from './finds';
import { doneIn, isBeaten, isPassed, progressOf, scenesOf, showPoints, storyScenes, visitOf } from './scenes';
import type { PointRow } from './sheets/pvePoint.sluice';
import type { BoxRow } from './sheets/sceneBox';

const [PROGRESS, STAGE_AWARDS, SHINE_TAKEN] = [2102, 2108, 2113] as const;
const [BOX_OPENED, BOX_TAPPED, BOX_RESET, SCENE_AWARDS] = [4801, 4802, 4809, 25001] as const;
const BOX_FIGHT = 31;
const MONSTER = 4;
const [FIGHT, GATHERED, GEAR, FOOT_SWITCH] = [1, 8, 11, 12];
const SLUICE = 1009;

/** A point of the scene in which the player stands. */
function pointNear(player: Player, id: number): PointRow {
  // An unknown point and one in another scene are refused alike.
  const point = row<PointRow>('pvePoint', id);
  return point?.scene === scenesOf(player).scene ? point : player.refuse('離得太遠了');
}

function boxNear(player: Player, id: number) {
  const { scene = 0 } = pointNear(player, id);
  const box = row<BoxRow>('sceneBox', id) ?? player.refuse('寶箱不存在');
  const openings = findsOf(player).sceneBoxOpenMap[id] ?? 0;
  if (openings >= box.openMax!) player.refuse('寶箱已經打開');
  if (box.limit && !isPassed(player, scene)) player.refuse('擊敗場景中所有妖怪後才能開啟');
  // A box with a monster is awake once it has been opened and openings are still left. The check
  // against openMax above comes first, so a finished box is refused before this.
  return { ...box, openings, isAwake: box.finishState === MONSTER && openings > 0 };
}

function openBox(player: Player, pointId: number) {
  const { sceneBoxOpenMap: opened, sceneBoxClickMap: tapped } = findsOf(player);
  const { awards = [], knocks = 0, virtually } = needRow('sceneBox', pointId) as BoxRow;
  tapped[pointId] = (tapped[pointId] ?? 0) + 1;
  // With knocks = 2, the first two taps are only reported and the third opens the box. The taps
  // aren't reset on opening, so the opening after a fight needs no new knocks.
  if (tapped[pointId] <= knocks) return player.push(BOX_TAPPED, pointId);
  // Awards come with the first opening alone, so this must be read before the count goes up.
  const awardItems = opened[pointId] ? [] : awards;
  opened[pointId] = (opened[pointId] ?? 0) + 1;
  player.bag.give(awardItems, !virtually);
  player.push(BOX_OPENED, { pointId, awardItems });
  progress(player, 'sceneBox', pointId);
}

function takeSceneAwards(player: Player, wanted: number[]) {
  const { sceneAwards } = findsOf(player);
  // Starting from the story scenes, and not from the wanted ids, drops unknown ids. Scenes without
  // an award, already paid, not entered or not passed fall out as well.
  const due = storyScenes().filter(
    ({ id = 0, award }) =>
      award && wanted.includes(id) && !sceneAwards.includes(id) && visitOf(player, id).entered && isPassed(player, id),
  );
  if (!due.length) player.refuse('暫無可領取的獎勵');
  sceneAwards.push(...due.map(({ id }) => id!));
  player.bag.give(
    due.map(({ award }) => award!),
    true,
  );
  player.push(
    SCENE_AWARDS,
    due.map(({ id }) => id!),
  );
}

const pointsOf = (sceneId: number, type: number) =>
  rowsOf('pvePoint').flatMap((point) => (point.scene === sceneId && point.type === type ? point.id! : []));

export default remote({
  today: [['receiveAllPveSceneAward']],

  methods: {
    updateGearStatus: takes([int, flag], (player, id, isOpen) => {
      const { scene = 0, type, pre, majorQuest, stageAwards } = needRow('pvePoint', id) as PointRow;
      // He may have left while it turned.
      if (!visitOf(player, scene).entered) player.refuse('離得太遠了');
      const { gearStatus } = doneIn(player, scene);
      if (type !== GEAR && type !== FOOT_SWITCH) player.refuse('機關不存在');
      // A gear may need a beaten point, a finished quest or both; where neither is set, it turns
      // freely.
      const waits = (pre && !isBeaten(player, pre)) || (majorQuest && !questsOf(player).finished.includes(majorQuest));
      if (waits) player.refuse('機關紋絲不動');
      // The mere presence of the id means that the gear has been opened before. Shutting it stores
      // false and keeps the id, so opening it again brings nothing.
      if (stageAwards && isOpen && !(id in gearStatus)) {
        player.bag.give(stageAwards, true);
        player.push(STAGE_AWARDS, stageAwards);
      }
      // Shutting a gear that was never opened leaves no entry. Otherwise its first opening would
      // look like a later one and bring no awards.
      if (isOpen || id in gearStatus) gearStatus[id] = isOpen;
    }),

    openSceneBox: takes([int], (player, id) => {
      if (boxNear(player, id).isAwake) player.refuse('得先打敗它');
      openBox(player, id);
    }),

    attackSceneBox: takes([int], (player, id) => {
      if (!boxNear(player, id).isAwake) player.refuse('它只是一個箱子');
      openFight(player, BOX_FIGHT, id);
    }),

    receiveShine: takes([int], (player, id) => {
      const shine = findsOf(player).shines[id];
      // A point is already gone at the exact moment of its endTime.
      if (!shine || shine.received || shine.endTime <= player.world.clock.now()) player.refuse('流光已經消散');
      shine.received = true;
      player.bag.give(
        Object.entries(shine.awardsMap).map(([item, num]) => ({ id: Number(item), num })),
        true,
      );
      player.push(SHINE_TAKEN, shine);
    }),

    receivePveSceneAward: takes([int], (player, id) => takeSceneAwards(player, [id])),
    receiveAllPveSceneAward: (player) =>
      takeSceneAwards(
        player,
        storyScenes().map(({ id }) => id!),
      ),
  },

  fights: { [BOX_FIGHT]: { beaten: (player, id) => row('sceneBox', id) && openBox(player, id) } },

  areas(player) {
    const { sceneBoxOpenMap, sceneBoxClickMap } = findsOf(player);
    return { sceneBoxData: { sceneBoxOpenMap, sceneBoxClickMap } };
  },

  daily(player) {
    // showShines leaves existing entries as they are, so the points can shine anew only after the
    // map is emptied.
    findsOf(player).shines = {};
  },

  switches: {
    /** Gears shut when the player next enters their scene. */
    重置寶箱與機關(player) {
      Object.assign(findsOf(player), { sceneBoxOpenMap: {}, sceneBoxClickMap: {} });
      for (const { id } of rowsOf('sceneBox')) player.push(BOX_RESET, id!);
      doneIn(player, SLUICE).gearStatus = {};
      for (const id of pointsOf(SLUICE, GATHERED)) delete questsOf(player).gathered[id];
      showPoints(player, pointsOf(SLUICE, GATHERED), []);
    },
    水鬼回到舊水閘(player) {
      Object.assign(visitOf(player, SLUICE), { point: 0, passedPoints: [] });
      showPoints(player, pointsOf(SLUICE, FIGHT), []);
      player.push(PROGRESS, progressOf(player, SLUICE));
    },
    '流光出現 (秒)'(player, seconds) {
      // Old entries would keep their old end, hence the clearing first. Blank input gives 30
      // seconds.
      findsOf(player).shines = {};
      showShines(player, SLUICE, (Number(seconds) || 30) * 1000);
    },
  },
});
