import { MazePointTemplate, MazePointType } from '@/conf/maze/MazePointTemplate';
import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { DONE, pointsOf, runOf, targetRecords, visitOf } from './runs';

const [OPENED, TARGETS] = [4503, 4523] as const;
const { BOX, COLLECT, MONSTER, BOSS, BOSS_SWITCH } = MazePointType;
const CONTENT = [
  { id: 10100011, num: 600 },
  { id: 10100001, num: 10 },
];

export default remote({
  methods: {
    openBox: takes([int], (player, id) => {
      const run = runOf(player);
      const points = pointsOf(run.templateId, run.level);
      const isBox = (point: (typeof points)[0]) => point.id === id && (point.type! & (BOX | COLLECT)) !== 0;
      const box = points.find(isBox) ?? player.refuse('離得太遠了');
      const { flags, boxOpen } = visitOf(run);
      const { collectNum = 0, collectNumInitial = 0 } = row('mazeSceneCollect', box.collect ?? 0) ?? {};
      if ((boxOpen[id] ?? 0) >= collectNum + collectNumInitial) player.refuse('寶箱已經空空如也');
      const isAlive = (point: (typeof points)[0]) =>
        (point.type! & (MONSTER | BOSS | BOSS_SWITCH)) !== 0 && !(flags[point.id!] & DONE);
      if (box.category === MazePointTemplate.WAITS && points.some(isAlive)) player.refuse('擊殺本層所有怪物後可開啟');
      boxOpen[id] = (boxOpen[id] ?? 0) + 1;
      player.bag.keep(CONTENT);
      achieve(player, `mazeBox${run.templateId}`);
      const state = { boxClick: boxOpen[id], boxOpen: boxOpen[id], flags: flags[id] ?? 0 };
      player.push(OPENED, { id, ...state, reliableList: CONTENT });
      player.push(TARGETS, targetRecords(run));
    }),
  },
});
