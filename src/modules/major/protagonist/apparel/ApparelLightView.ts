import { AttrRows, attrLines, CostRow, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { Apparel } from '@/model/meta/artifact/Apparel';
import { AbstractPopup } from '@/view';
import type layout from './ApparelLightView.layout';
import { LOOK, LookPicture } from './LookPicture';

const GAP = 40;

export interface ApparelLightView extends Named<typeof layout> {}

/** What a look's next level adds and costs, and the light that waits at the top. */
export class ApparelLightView extends AbstractPopup {
  private readonly looks = [1, 2].map(() => new LookPicture());
  private readonly rows = new AttrRows({ width: 560 });
  private readonly costs = new CostRow({ width: 600 });

  constructor(readonly currApparel: Apparel) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { currApparel, looks } = this;
    const shown = currApparel.hasSecondLight ? looks : looks.slice(0, 1);
    for (const [i, look] of shown.entries()) this.lookBox.addChild(look).x = i * (LOOK.width + GAP);
    this.lookBox.width = shown.length * (LOOK.width + GAP) - GAP;
    this.rowsBox.addChild(this.rows);
    this.costBox.addChild(this.costs);
    currApparel.onUpdate(this, this.refreshBtn);
    currApparel.onFlagChange(this, this.refreshBtn);
    this.refreshBtn();
  }

  refreshBtn(): void {
    const { currApparel: apparel, activeBtn, looks } = this;
    const next = apparel.getNextTemplate();
    const cost = apparel.getUpgradeCost();
    const level = { name: '等級', value: apparel.level, next: next?.level };
    looks[0].show(apparel, 1, apparel.getName(), true);
    looks[1].show(apparel, 2, apparel.isLightOpen ? '第二光效' : '滿階開啟', apparel.isLightOpen);
    this.rows.setData([level, ...attrLines(apparel.getLevelTemplate(), next)]);
    this.costs.setData(cost ? [cost] : []);
    this.costLabel.visible = !!cost;
    activeBtn.disabled = !next;
    activeBtn.label = next ? '進階' : '已滿階';
    showRedDot(activeBtn, apparel.hasFlag(Apparel.FLAG_UPGRADE));
  }
}
