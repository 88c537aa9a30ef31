import { ConsumeView } from '@/component';
import type { Named } from '@/component/layout';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { Ease, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanGuardSwapView.layout';
import { GuardGrid } from './GuardGrid';
import { GuardStandView } from './GuardStandView';

export const PRICE = ConsumeItem.createBy(10100001, 100);

export interface ClanGuardSwapView extends Named<typeof layout> {}

/** Two beasts that change their levels. */
export class ClanGuardSwapView extends AbstractFullPopup {
  readonly guardList = new GuardGrid({
    ask: (_, pick) => (this.selected && this.target ? TipsView.showAlert('已選中兩個守護獸') : pick()),
  });
  selected: ClanGuard | null = null;
  target: ClanGuard | null = null;
  readonly stands = [new GuardStandView(), new GuardStandView()];

  constructor(private readonly guards: ClanGuards) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const price = new ConsumeView(TextUtil.colorBrightMap);
    this.gridBox.addChild(this.guardList);
    this.costBox.addChild(price).centerX = 0;
    price.setData([PRICE]);
    this.roleView.addChild(this.stands[0]);
    this.targetRoleView.addChild(this.stands[1]);
    this.fill(true);
  }

  fill(anew = false): void {
    this.guardList.setData(this.guards, anew);
    this.draw();
  }

  /** Takes the first side that is free, or gives the beast's side back. */
  selectClanGuard(guard: ClanGuard, on: boolean): void {
    if (!on) {
      if (this.selected === guard) this.selected = null;
      if (this.target === guard) this.target = null;
    } else if (!this.selected) this.selected = guard;
    else this.target ??= guard;
    this.draw();
  }

  clearPicks(): void {
    this.selected = this.target = null;
    this.guardList.grid.pick([]);
    this.draw();
  }

  /** The beast swells as it takes its new level. */
  reveal(guard: ClanGuard): void {
    const stand = this.stands[guard === this.selected ? 0 : 1];
    stand.setData(guard.getTemplate(), GameResource.fill('<#g>{0}級<#n>', guard.level));
    Tween.from(stand, { scaleX: 1.2, scaleY: 1.2 }, SpeedUtil.transformTime(280), Ease.sineOut);
    guard.update();
  }

  /** Both say which level they would have. */
  draw(): void {
    const { selected, target, stands } = this;
    [selected, target].forEach((guard, i) => {
      const other = guard === selected ? target : selected;
      const text = guard && other ? '{0}級　→　<#g>{1}級<#n>' : '{0}級';
      const note = guard ? GameResource.fill(text, guard.level, other?.level) : '請選擇守護獸';
      stands[i].setData(guard?.getTemplate() ?? null, note);
    });
  }
}
