import { ConsumeView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TipsView } from '@/core/ui';
import { Ease, type Sprite, Tween } from '@/engine';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractFullPopup } from '@/view';
import { GuardView } from '../GuardView';
import type layout from './ClanGuardSwapView.layout';
import { GuardGrid } from './GuardGrid';

const CELL = 168;
export const PRICE = ConsumeItem.createBy(10100001, 100);

export interface ClanGuardSwapView extends Named<typeof layout> {}

/** Two beasts that change their levels. */
export class ClanGuardSwapView extends AbstractFullPopup {
  readonly guardList = new GuardGrid({
    ask: (_, pick) => (this.selected && this.target ? TipsView.showAlert('已選中兩個守護獸') : pick()),
  });
  selected: ClanGuard | null = null;
  target: ClanGuard | null = null;
  private readonly cells = [0, 1].map(() => new GuardView(CELL, CELL - 14));

  constructor(private readonly guards: ClanGuards) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const price = new ConsumeView(TextUtil.colorBrightMap);
    this.gridBox.addChild(this.guardList);
    this.costBox.addChild(price).centerX = 0;
    price.setData([PRICE]);
    [this.cellBg, this.targetCellBg].forEach((place, i) => {
      place.pivot(CELL / 2, CELL / 2).addChild(this.cells[i]);
    });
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

  /** The cell swells as it takes its new level. */
  flash(place: Sprite): void {
    Tween.from(place, { scaleX: 1.2, scaleY: 1.2 }, SpeedUtil.transformTime(280), Ease.sineOut);
  }

  draw(): void {
    const { selected, target, cells } = this;
    [selected, target].forEach((guard, i) => {
      cells[i].dataSource = guard;
      cells[i].visible = !!guard;
    });
    const levelOf = (guard: ClanGuard) => GameResource.getResource('{0}級', guard.level);
    const text =
      selected && target
        ? `${selected.getTemplate().name} <#g>${levelOf(target)}<#n>　　${target.getTemplate().name} <#g>${levelOf(selected)}<#n>`
        : '請選擇兩隻守護獸';
    writeIn(this.resultBg, text, { align: 'center', size: 24 });
  }
}
