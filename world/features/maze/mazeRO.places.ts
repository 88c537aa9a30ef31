/*
 * Works the switches, gates, springs and altars of the level the hero is on. A handler gets the
 * run, lets needPoint find the point by id and type, checks its flag, then overwrites the flag and
 * pushes the outcome. The flags belong to the visit of one level, so they last as long as the run.
 * Refusals come before the writes.
 */
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { buffRecords, DONE, findGoods, needPoint, offersOf, pointRecord, pointsIn, runOf, USED, visitOf } from './runs';
import { heal } from './wounds';

const [POINT, SWITCHED, SOLVED, HEALED] = [4504, 4514, 4515, 4516] as const;
const { ALTAR, SPRING, SWITCH, BOSS_SWITCH, FOOT_SWITCH, GATE } = MazePointType;
const BEHIND_GATE = [
  { id: 10100001, num: 15 },
  { id: 80100002, num: 1 },
];

function solve(player: Player, id: number) {
  const run = runOf(player);
  const { flags } = visitOf(run);
  if (flags[needPoint(player, run, id, GATE).id!] & DONE) player.refuse('石門已經開啟');
  flags[id] = DONE;
  // findGoods hands over props now and keeps the rest for the end of the run.
  findGoods(player, BEHIND_GATE);
  player.push(SOLVED, { pointId: id, reliableList: BEHIND_GATE });
}

/** What the hero works, and where he finds help. */
export default remote({
  methods: {
    openSwitch: takes([int], (player, id) => {
      const run = runOf(player);
      const { type, target = 0 } = needPoint(player, run, id, SWITCH | FOOT_SWITCH | BOSS_SWITCH);
      const { flags } = visitOf(run);
      // A boss switch must already be DONE before it works; the other two must not be.
      if (type === BOSS_SWITCH && !(flags[id] & DONE)) player.refuse('守衛還在');
      if (type !== BOSS_SWITCH && flags[id] & DONE) player.refuse('機關已經開啟');
      flags[id] = flags[needRow('mazePoint', target).id!] = DONE;
      player.push(SWITCHED, { pointId: id });
    }),

    finishGame: takes([int], solve),

    useSpring: takes([int], (player, id) => {
      const run = runOf(player);
      const { springRate = 0 } = needPoint(player, run, id, SPRING);
      const { flags } = visitOf(run);
      if (flags[id] & USED) player.refuse('泉水已經乾涸');
      flags[id] = USED;
      // springRate is a percentage of the total: with 30, a total of 2000 gives 600.
      player.push(HEALED, { pointId: id, warriorList: heal(player, run, (total) => (total * springRate) / 100) });
    }),

    selectMazeBuff: takes([int, int], (player, id, buff) => {
      const run = runOf(player);
      needPoint(player, run, id, ALTAR);
      const { flags } = visitOf(run);
      if (flags[id] & DONE) player.refuse('祭壇的祝福已經領取');
      // offersOf derives the three offers from the id, so nothing is stored: with six blessings,
      // altar 100 offers those at index 4, 5 and 0.
      if (!offersOf(id).includes(buff)) player.refuse('沒有這項祝福');
      flags[id] = DONE;
      // Blessings stack: strengthOf multiplies the share by this count, so blessing 1 taken twice
      // adds 0.2.
      run.buffs = { ...run.buffs, [buff]: (run.buffs?.[buff] ?? 0) + 1 };
      player.push(POINT, { pointVO: pointRecord(run, id), buffList: buffRecords(run) });
    }),
  },

  switches: {
    迷宮石門已修復: (player) => {
      const run = runOf(player);
      const isShut = ({ id = 0, type = 0 }) => type === GATE && !(visitOf(run).flags[id] & DONE);
      solve(player, pointsIn(run).find(isShut)?.id ?? player.refuse('這一層沒有石門'));
    },
  },
});
