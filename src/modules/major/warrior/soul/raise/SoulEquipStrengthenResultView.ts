import { AttrRows, attrLines, ResultPopup } from '@/component';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { SoulItemView } from '../SoulItemView';

/** A feeding that has raised one of a piece's random attributes, too. */
export class SoulEquipStrengthenResultView extends ResultPopup {
  constructor(private readonly before: SoulEquip) {
    super({ title: '強化成功', count: 'atOnce' });
  }

  override createChildren(): void {
    super.createChildren();
    const { before } = this;
    const now = before.item.needInstance(SoulEquip);
    const look = { showLock: false, showEffect: false, mouseEnabled: false, dataSource: before.item };
    const rows = new AttrRows();
    rows.setData([
      { name: '等級', value: before.strengthenLevel, next: now.strengthenLevel },
      ...attrLines(before.getMainAttributes(), now.getMainAttributes()),
      ...attrLines(before.secondAttMap, now.secondAttMap).filter(({ value, next }) => value !== next),
    ]);
    this.stack(Object.assign(new SoulItemView(114, 106), look), rows);
  }
}
