import { Refusal } from '../../game/Refusal';
import { remote } from '../../game/remote';
import { goToStage, makeOlder } from '../activity/byHand';
import { ROUND_TIME } from './Bracket';

const AREA_BATTLE = 1001;
const PHASE = 120_000;

/** What the operator does to any of the tournaments between the servers. */
export default remote({
  worldSwitches: {
    '賽事階段 (編號 階段)'(world, value) {
      const [id, stage] = value.split(/\D+/).map(Number);
      if (!id || !stage) throw new Refusal('例如 1001 4');
      goToStage(world, { kind: 'areaActivity', id }, stage);
    },
    '下一輪 (編號)': (world, value) =>
      makeOlder(world, { kind: 'areaActivity', id: Number(value) || AREA_BATTLE }, ROUND_TIME),
    '決賽過兩分鐘 (編號)': (world, value) =>
      makeOlder(world, { kind: 'areaActivity', id: Number(value) || AREA_BATTLE }, PHASE),
  },
});
