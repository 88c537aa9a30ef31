/*
 * Adapts the fight screen to a boss: the usual title is hidden, and another title and the head
 * view handed in by the subclass take the upper part. Whenever the fight info is checked, the head
 * is told the damage so far.
 */
import { WarriorUpBossFightTitleView } from '@/component/fight/WarriorUpBossFightTitleView';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightView } from '../FightView';
import type { BossHeadView } from './BossHeadView';

const HEAD_Y = 108;
const GAP = 8;

/** A fight in which the damage counts: the boss has a bar of his own, in place of those of both sides. */
export abstract class BossFightView extends FightView {
  readonly fightTitleView = this.infoLayer.addChildAt(new WarriorUpBossFightTitleView(), 0);

  constructor(
    record: FightRecord,
    readonly bossHeadView: BossHeadView,
  ) {
    super(record);
    this.titleView.visible = false;
    this.fightTitleView.setData(record);
    this.infoLayer.addChild(bossHeadView).setData(record);
  }

  override layout(): void {
    super.layout();
    const { bossHeadView: head, fightTitleView: title, width } = this;
    title.pos((width - title.width) / 2, 0);
    head.pos((width - head.width) / 2, HEAD_Y);
    // Runs after the inherited layout so that these places win. A head 104 high puts this at 108 +
    // 104 + 8 = 220, and the conditions at 300 if the fight type has `posElf`, else at 220 too.
    this.attElfView.y = head.y + head.height + GAP;
    this.fightConditionView.y = this.attElfView.y + (this.record.getFightTypeTemplate().posElf ? 80 : 0);
  }

  override checkFightInfo(layout = false): void {
    super.checkFightInfo(layout);
    const { totalHp, hp } = this.record.defender;
    // Passes the total damage, not that of the last blow, so a repeated call does no harm to the
    // sum.
    this.bossHeadView.drawHp(totalHp - hp);
  }
}
