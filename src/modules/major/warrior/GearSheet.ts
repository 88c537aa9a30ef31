import { AttrRows, attrLines, ItemContext, ItemView_104_96, ItemViewWithTex, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TextUtil } from '@/media/TextUtil';
import type { Item } from '@/model/meta/item/Item';
import type { gearSheet } from './layoutParts';

interface RaisedGear {
  item: Item | null;
  /** What it gives now and with another level; without `next` it is at its top. */
  now: { level: number } | null;
  next: { level: number } | null;
  cost: ConsumeItem | null;
  /** What the player reads while nothing is worn. */
  hint: string;
  /** Red dots. */
  hasBetter: boolean;
  canUpgrade: boolean;
}

/** Shows in the nodes of a `gearSheet` what raising a worn piece brings, or that none is worn. */
export class GearSheet {
  private readonly itemView = new ItemView_104_96();
  private readonly rows = new AttrRows({ width: 500, lineHeight: 34 });
  private readonly cost = new ItemViewWithTex(
    new ItemContext({ showNeed: true, colorMap: TextUtil.colorBrightMap, fontSize: 22 }),
  );

  constructor(private readonly nodes: Named<ReturnType<typeof gearSheet>>) {
    // A tap opens the details.
    this.itemView.showToolTip = false;
    nodes.itemBox.addChild(this.itemView);
    nodes.attrBox.addChild(this.rows);
    Object.assign(nodes.costBox.addChild(this.cost), { centerX: 0 });
  }

  setData({ item, now, next, cost, hint, hasBetter, canUpgrade }: RaisedGear): void {
    const { pieceBox, replaceBtn, upgradeBtn, equipBtn, hintBox, titleBox } = this.nodes;
    pieceBox.visible = replaceBtn.visible = upgradeBtn.visible = !!item;
    equipBtn.visible = !item;
    showRedDot(equipBtn, hasBetter);
    showRedDot(replaceBtn, hasBetter);
    showRedDot(upgradeBtn, canUpgrade);
    writeIn(hintBox, item ? '' : hint, { size: 24, color: onPaper.good, align: 'center' });
    if (!item || !now) return;
    const { name, color } = item.template;
    const levels = next ? `${now.level}級 → <#g>${next.level}級<#n>` : `${now.level}級`;
    const title = `<${ColorTemplate.getHexColorInBright(color)}>${name}<#n><br>${levels}`;
    this.itemView.dataSource = item;
    writeIn(titleBox, title, { size: 20, bold: true, align: 'center' });
    this.rows.setData(attrLines(now, next));
    upgradeBtn.disabled = !next;
    upgradeBtn.label = next ? '升級' : '已滿級';
    this.cost.visible = !!next;
    this.cost.dataSource = cost;
  }
}
