import { MazePointTemplate, MazePointType } from '@/conf/maze/MazePointTemplate';
import { MazeSceneCollectTemplate } from '@/conf/maze/MazeSceneCollectTemplate';
import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { progress } from '../quests/quests';
import {
  callMonster,
  DONE,
  findGoods,
  needPoint,
  pointRecord,
  pointsIn,
  runOf,
  TURNED,
  targetRecords,
  visitOf,
} from './runs';

const [OPENED, TURNS, TAPPED, TARGETS, ADDED] = [4503, 4526, 4527, 4523, 4513] as const;
const { BOX, COLLECT, MONSTER, BOSS, BOSS_SWITCH } = MazePointType;
const CONTENT = [
  { id: 10100011, num: 600 },
  { id: 10100001, num: 10 },
  { id: 80100002, num: 1 },
];

export default remote({
  methods: {
    openBox: takes([int], (player, id) => {
      const run = runOf(player);
      const box = needPoint(player, run, id, BOX | COLLECT);
      const visit = visitOf(run);
      const { flags, boxOpen } = visit;
      const { collectNum = 0, collectNumInitial = 0, finishState } = row('mazeSceneCollect', box.collect ?? 0) ?? {};
      if ((boxOpen[id] ?? 0) >= collectNum + collectNumInitial) player.refuse('寶箱已經空空如也');
      const isAlive = ({ id: other = 0, type = 0 }) =>
        ((type & (MONSTER | BOSS | BOSS_SWITCH)) !== 0 || (flags[other] & TURNED) !== 0) && !(flags[other] & DONE);
      if (box.category === MazePointTemplate.WAITS && pointsIn(run).some(isAlive))
        player.refuse('擊殺本層所有怪物後可開啟');

      visit.boxClick ??= {};
      const boxClick = (visit.boxClick[id] = (visit.boxClick[id] ?? 0) + 1);
      if (boxClick < (box.boxDialogues?.length ?? 0)) {
        player.push(TAPPED, { id, boxClick });
        return;
      }
      boxOpen[id] = (boxOpen[id] ?? 0) + 1;
      achieve(player, `mazeBox${run.templateId}`);
      progress(player, 'mazeBox');
      if (finishState === MazeSceneCollectTemplate.MONSTER) {
        flags[id] = TURNED;
        const mazePointVO = pointRecord(run, id);
        player.push(TURNS, { id, boxClick, boxOpen: boxOpen[id], flags: TURNED, reliableList: [], mazePointVO });
      } else {
        findGoods(player, CONTENT);
        player.push(OPENED, { id, boxClick, boxOpen: boxOpen[id], flags: flags[id] ?? 0, reliableList: CONTENT });
      }
      player.push(TARGETS, targetRecords(run));
    }),
  },

  switches: {
    迷宮來了一隻妖物: (player) => {
      const run = runOf(player);
      const { id = 0 } = callMonster(run) ?? player.refuse('妖物都到齊了');
      player.push(ADDED, { uniqueId: needRow('mazePoint', id).room!, mazePointVO: pointRecord(run, id) });
    },
  },
});
