import { area } from '../../game/area';
import { flag, int } from '../../game/args';
import { did } from '../../game/deeds';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each, played } from '../../game/today';
import { ARRANGING, FIGHTING, openFight } from '../fight/fights';
import { checkStanding } from '../quests/quests';
import { recordsOf } from './pointRecords';
import { type Floor, floorAwards, floorOf, floors, levelRows, TOWER } from './towerFloors';

const REFRESHED = 4001;
const AWARDED = 4002;
const RECORDS = 4003;
const LEVEL_UP = 4004;
const FLED = 4006;
const PRODUCE = 4007;

const FEATURE = 1005010202;
const TOWER_FIGHT = 6;
const [CHALLENGES, DAILY_PRODUCE] = [2051, 2140];
const TOWER_JADE = 10100041;
/** The weak guards of the level from which such flee. */
const FLEEING = floors.filter(({ level, floor }) => level === 3 && floor <= 2).map(({ id }) => id);
const SECOND_LEVEL_END = 24;

const towerOf = area('trialTower', ({ practised }) => ({
  currentPointId: practised ? SECOND_LEVEL_END - 1 : 0,
  lastLevel: practised ? 2 : 1,
  todayLoginLevel: practised ? 2 : 1,
  receivedPointAward: practised ? [1] : [],
  receivedLevel: 1,
}));

const recordOf = (player: Player) => ({ templateId: TOWER, ...towerOf(player) });
/** That of the next floor, or of the last one. */
const levelOf = (player: Player) => (floorOf(towerOf(player).currentPointId + 1) ?? floors.at(-1)!).level;
const isOpen = ({ world }: Player, { level }: Floor) => levelRows[level - 1].openDayLimit <= world.openDay;

function nextFloor(player: Player, id: number): Floor {
  const floor = floorOf(id) ?? player.refuse('關卡不存在');
  const { currentPointId, lastLevel } = towerOf(player);
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  if (id !== currentPointId + 1) player.refuse('只能挑戰下一關');
  if (floor.level > lastLevel || !isOpen(player, floor)) player.refuse('該層尚未開啟');
  if (player.counter(CHALLENGES).left <= 0) player.refuse('今日挑戰次數已用盡');
  return floor;
}

/** The highest floor that he has passed. */
export const passedFloor = (player: Player): number => towerOf(player).currentPointId;

function pass(player: Player, { id, guard }: Floor) {
  towerOf(player).currentPointId = id;
  player.counter(CHALLENGES).spend();
  did('progress', player, 'towerPoint', guard.point);
  checkStanding(player, 'towerFloor');
}

function attack(player: Player, id: number, autoFight: boolean) {
  const floor = nextFloor(player, id);
  if (!FLEEING.includes(id)) {
    openFight(player, TOWER_FIGHT, id, { name: floor.guard.name, status: autoFight ? FIGHTING : ARRANGING });
    return;
  }
  pass(player, floor);
  player.bag.give(floor.award);
  player.push(FLED, id);
}

function receiveAward(player: Player, id: number) {
  const { point, award } = floorAwards.find((one) => one.id === id) ?? player.refuse('獎勵不存在');
  const state = towerOf(player);
  if (state.currentPointId < point) player.refuse('尚未通關該層');
  if (state.receivedPointAward.includes(id)) player.refuse('獎勵已領取');
  state.receivedPointAward.push(id);
  state.receivedLevel = floorOf(point)!.level;
  player.bag.give(award);
  player.push(AWARDED, { templateId: id, receivedLevel: state.receivedLevel });
}

function receiveProduce(player: Player) {
  const awards = [{ id: TOWER_JADE, num: levelRows[towerOf(player).todayLoginLevel - 1].awardNum }];
  player.counter(DAILY_PRODUCE).spend();
  player.bag.give(awards);
  player.push(PRODUCE, awards);
}

export default remote({
  standings: { towerFloor: (player) => towerOf(player).currentPointId },

  today: [played(DAILY_PRODUCE), ...each('receiveTrialTowerPointAward', [2, 3])],

  methods: {
    attackTowerPoint: takes([int, flag], attack),
    getTrialTowerPointRecords: takes([int], (player, id) => {
      const floor = floorOf(id) ?? player.refuse('關卡不存在');
      player.push(RECORDS, isOpen(player, floor) ? recordsOf(player.world, TOWER_FIGHT, id) : []);
    }),
    receiveTrialTowerPointAward: takes([int], receiveAward),
    receiveTowerProduce: takes([int], receiveProduce),
    trialTowerLevelUp: takes([int], (player, towerId) => {
      towerOf(player).lastLevel = levelOf(player);
      player.push(LEVEL_UP, towerId);
    }),
  },
  areas: (player) => ({ trialData: { towerList: [recordOf(player)] } }),
  daily(player) {
    towerOf(player).todayLoginLevel = levelOf(player);
    player.push(REFRESHED, recordOf(player));
  },
  fights: {
    [TOWER_FIGHT]: {
      point: (id) => floorOf(id)?.guard.point ?? id,
      result(player, { defender }, won) {
        const floor = floorOf(defender!.playerId!);
        // The console also opens this kind against other floors than the next.
        if (!won || floor?.id !== towerOf(player).currentPointId + 1) return {};
        pass(player, floor);
        return { reliableList: floor.award };
      },
    },
  },
  switches: {
    '試煉塔 (層)': (player, value) => {
      const next = Math.max(1, Math.min(floors.length + 1, Number(value) || 1));
      const state = towerOf(player);
      state.currentPointId = next - 1;
      state.lastLevel = levelOf(player);
      player.push(REFRESHED, recordOf(player));
    },
  },
});
