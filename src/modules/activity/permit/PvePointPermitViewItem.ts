import { type PassAwards, type PassLevel, PassLevelRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { PermitGoal } from '@/model/meta/activity/Permit';
import { GameResource } from '@/utils/GameResource';

/** A goal of the permit for beaten points. Its button leads there, takes what waits, or offers the permit. */
export class PvePointPermitViewItem extends PassLevelRow<PermitGoal> {
  protected override readonly events = {
    claim: 'PVE_POINT_PERMIT_AWARD',
    go: 'PVE_POINT_PATH',
    buy: 'PVE_POINT_PERMIT_BUY',
  };

  constructor() {
    super({ goal: true });
  }

  protected describe(goal: PermitGoal): PassLevel {
    const { complete, freeReceived, payReceived, permit, step } = goal;
    const { pointId, normalAward, payAwards } = goal.getTemplate();
    const bought = permit.isBuy();
    const point = GameConfig.getPvePointTemplate(pointId);
    const place = GameConfig.getPveSceneTemplate(point?.scene ?? 0)?.name ?? '試煉塔';
    const stateOf = (isReceived: boolean): PassAwards['state'] =>
      isReceived ? 'received' : complete ? 'due' : 'waiting';
    const action = !complete ? 'go' : goal.isLeft() ? 'claim' : bought ? null : 'buy';
    return {
      level: step,
      reached: complete,
      bought,
      free: { awards: normalAward ? [normalAward] : [], state: stateOf(freeReceived) },
      paid: { awards: payAwards, state: stateOf(payReceived) },
      goal: { text: GameResource.fill('{0}·擊敗<#c>{1}<#n>', place, point?.name ?? ''), action },
    };
  }

  protected override alsoFollows({ next }: PermitGoal) {
    return next ? [next] : [];
  }

  protected override payloadOf(goal: PermitGoal): number {
    return goal.getTemplate().id;
  }
}
