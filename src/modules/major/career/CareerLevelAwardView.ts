import { type Claim, ClaimRow, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { LevelAward } from '@/model/meta/career/CareerInfo';
import { AbstractPopup } from '@/view';
import type layout from './CareerLevelAwardView.layout';
import type { CareerLook } from './careerLook';

class LevelAwardRow extends ClaimRow<LevelAward> {
  protected override readonly events = { claim: 'RECEIVED_AWARD' };

  constructor() {
    super({ text: 'beside', textWidth: 70 });
  }

  protected describe({ level, awards, available, received }: LevelAward): Claim {
    return {
      awards,
      text: `${level}級`,
      state: received ? 'received' : available ? 'due' : 'unreached',
    };
  }

  protected override payloadOf({ level }: LevelAward): number {
    return level;
  }
}

export interface CareerLevelAwardView extends Named<typeof layout> {}

/** What the levels of a career bring. Those that can still be had come first. */
export class CareerLevelAwardView extends AbstractPopup {
  constructor(readonly look: CareerLook) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = LevelAwardRow;
    new ListEntrance(this.awardList, 'rise');
    this.draw();
  }

  draw(): void {
    const { levelAwardList } = this.look.info();
    this.awardList.array = [...levelAwardList].sort(
      (a, b) => Number(a.received) - Number(b.received) || a.level - b.level,
    );
    this.nothingView.visible = !levelAwardList.length;
  }
}
