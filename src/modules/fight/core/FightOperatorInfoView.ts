import { Sprite } from '@/engine';
import { FightOperate } from './FightOperate';
import { FightOperateTab } from './FightOperateTab';

const STEP = 68;

/** The tabs of the groups of skills, side by side. */
export class FightOperatorInfoView extends Sprite {
  readonly operateList: FightOperate[];

  constructor(types: number[]) {
    super();
    this.operateList = types.map((type) => new FightOperate(type));
    this.operateList.forEach((operate, i) => {
      this.addChild(new FightOperateTab())
        .pos(i * STEP, 0)
        .setData(operate);
    });
  }

  /** A tab that has called is quiet once it is chosen. */
  select(type: number): void {
    for (const operate of this.operateList) operate.setFlag(FightOperate.FLAG_SELECTED, operate.operatorType === type);
    this.setActive(type, false);
  }

  setActive(type: number, active: boolean): void {
    this.operateList.find(({ operatorType }) => operatorType === type)?.setFlag(FightOperate.FLAG_ACTIVE, active);
  }
}
