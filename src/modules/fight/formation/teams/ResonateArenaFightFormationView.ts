import { GuideView } from '@/core/ui';
import type { Sprite } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { TeamsFightFormationView } from './TeamsFightFormationView';

export const [GUIDE_TEAM, GUIDE_FILL] = [22007, 22008];

/** Before a fight of the resonance arena. */
export class ResonateArenaFightFormationView extends TeamsFightFormationView {
  protected override conditionY = 286;
  protected override conditionWidth = 246;

  constructor(record: FightRecord) {
    super(record, false);
  }

  override createChildren(): void {
    super.createChildren();
    this.openGroupBtn.visible = false;
  }

  override getConditionDesc(): string {
    return '兩場皆勝即可通關';
  }

  override getGuideList(): number[] {
    return [GUIDE_TEAM, GUIDE_FILL];
  }

  /** The player learns to arrange his second team, too. */
  override getGuideTarget(id: number): Sprite | null {
    if (!this.visible) return null;
    if (id === GUIDE_FILL) return this.selectIndex === 1 ? this.autoFormationBtn : null;
    return id === GUIDE_TEAM && this.selectIndex !== 1 ? this.strip.groupList.getCell(1) : null;
  }

  override getGuideRect(): null {
    return null;
  }

  override selectFormationGroup(index: number): void {
    super.selectFormationGroup(index);
    GuideView.check();
  }
}
