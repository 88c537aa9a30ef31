import { AttrRows, attrLines, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import { follow } from '@/model/meta/Updater';
import { shownText } from '@/model/service/common/clan/ClanGuardService';
import { AbstractFullPopup } from '@/view';
import { ClanGuardMaterialView } from './ClanGuardMaterialView';
import type layout from './ClanGuardStarView.layout';
import { GuardGrid } from './GuardGrid';
import { GuardStandView } from './GuardStandView';

export interface ClanGuardStarView extends Named<typeof layout> {}

/** A beast as it is and as it would be with one more star. */
export class ClanGuardStarView extends AbstractFullPopup {
  readonly guardList = new GuardGrid({ single: true, showsReady: true });
  selectedGuard: ClanGuard | null = null;
  private readonly attributes = new AttrRows({ width: 640, lineHeight: 32 });
  private readonly material = new ClanGuardMaterialView();
  /** Now, and then. */
  readonly stands = [new GuardStandView(), new GuardStandView()];

  constructor(private readonly guards: ClanGuards) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.guardList);
    this.attrBox.addChild(this.attributes);
    this.consumeBox.addChild(this.material);
    this.roleView.addChild(this.stands[0]);
    this.targetRoleView.addChild(this.stands[1]);
    // Which of them can gain a star is counted after their other changes.
    this.guards.onUpdate(this, this.fill);
    this.fill(true);
  }

  /** A beast that has gone gives way to the first. */
  fill(anew = false): void {
    const { guards, guardList, selectedGuard } = this;
    guardList.setData(guards, anew);
    const known = selectedGuard && guards.getGuard(selectedGuard.id);
    this.setData(known ?? guards.getSortGuardList()[0] ?? null);
  }

  setData(guard: ClanGuard | null): void {
    // Whether it can gain a star is found out after its other changes.
    this.selectedGuard?.offFlagChange(this, this.refresh);
    guard?.onFlagChange(this, this.refresh);
    this.selectedGuard = guard;
    if (guard) this.guardList.grid.pick([guard.id]);
    follow(this, guard, this.refresh);
    this.refresh();
  }

  refresh(): void {
    const { selectedGuard: guard, guards, material, starUpBtn, topLabel } = this;
    writeIn(this.countBox, shownText(guards), { align: 'right', size: 20 });
    const isTop = !guard || guard.isMaxStar();
    starUpBtn.visible = material.visible = !isTop;
    topLabel.visible = !!guard && isTop;
    if (!guard) {
      for (const stand of this.stands) stand.setData(null, '');
      return;
    }
    const kind = guard.getTemplate();
    const nextStar = isTop ? guard.star : guard.star + 1;
    this.stands[0].setData(kind, guard.star);
    this.stands[1].setData(kind, nextStar);
    const next = isTop ? null : ClanGuard.bonusOf(guard.templateId, guard.level, nextStar);
    this.attributes.setData(attrLines(guard.getBonus(), next));
    material.setData(kind, guards.getCopies(guard).length, guard.getStarTemplate()?.consumeSelfNum ?? 0);
    showRedDot(starUpBtn, guard.hasFlag(ClanGuard.FLAG_READY));
  }
}
