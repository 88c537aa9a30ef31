import { AttrRows, attrLines, ResultPopup, WarriorView } from '@/component';
import type { StrengthenChain } from '@/model/meta/gear/StrengthenChain';

/** All six pieces are strengthened far enough for a greater bonus. */
export class StrengthenChainResultView extends ResultPopup {
  constructor(private readonly chain: StrengthenChain) {
    super({ title: '強化連鎖' });
  }

  override createChildren(): void {
    super.createChildren();
    const { oldTemp, newTemp, warrior } = this.chain;
    const head = Object.assign(new WarriorView(104, 96, false), { dataSource: warrior, mouseEnabled: false });
    const rows = new AttrRows();
    rows.setData([
      { name: '連鎖等級', value: oldTemp?.level ?? 0, next: newTemp.level },
      { name: '全身強化', value: `+${oldTemp?.strengthen ?? 0}`, next: `+${newTemp.strengthen}` },
      ...attrLines(oldTemp, newTemp),
    ]);
    this.stack(head, rows);
  }
}
