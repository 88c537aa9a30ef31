import { FightWarriorToolTip, WarriorView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { drawRichText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameResource } from '@/utils/GameResource';
import type { ArenaFormationGroup } from '../ArenaFormationGroup';

/** How a line shows its team. */
export interface OrderLook {
  width: number;
  height: number;
  /** Of the heads. */
  cell: number;
  columns: number;
  /** Where they begin. */
  x: number;
  y: number;
  /** With the team's power, above the heads; else beside them. */
  power?: boolean;
}

const GAP = 4;
const LEAST_HEADS = 5;

/** A team with its heroes. Its number is its place now, and they travel with it. */
export class ArenaFormationOrderViewItem extends Sprite {
  constructor(
    readonly group: ArenaFormationGroup,
    private readonly look: OrderLook,
  ) {
    super();
    const { width, height, cell, columns, x, y } = look;
    const { warriorList } = group.formation;
    this.size(width, height);
    const places = columns * Math.ceil(Math.max(LEAST_HEADS, warriorList.length) / columns);
    for (let i = 0; i < places; i++) {
      const [left, top] = [x + (cell + GAP) * (i % columns), y + (cell + GAP) * Math.floor(i / columns)];
      const head = this.addChild(new WarriorView(cell, cell * 0.92, false));
      Object.assign(head, { showStar: false, tooltipClass: FightWarriorToolTip });
      head.pos(left, top).dataSource = warriorList[i] ?? null;
    }
    group.onUpdate(this, this.draw);
    this.draw();
  }

  draw(): void {
    const { graphics, group, look } = this;
    const { width, height, cell, columns, x, y, power } = look;
    const style = { font: 'title', size: power ? 19 : 28, color: onPaper.text, valign: 'middle' } as const;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, width, height);
    const places = this.numChildren;
    for (let i = 0; i < places; i++) {
      const [left, top] = [x + (cell + GAP) * (i % columns), y + (cell + GAP) * Math.floor(i / columns)];
      TextureUtil.drawSkin(graphics, 'cellEmpty', left, top, cell, cell);
    }
    if (!power) {
      graphics.fillText(GameResource.fill('隊伍{0}', group.num), 24, height / 2, style);
      return;
    }
    const fc = GameResource.getLongNumber(group.formation.fc);
    const text = GameResource.fill('隊伍{0}戰力：<#o>{1}<#n>', group.num, fc);
    drawRichText(graphics, TextUtil.parse(text, null, TextUtil.colorBrightMap), width / 2, y / 2 + 2, {
      ...style,
      align: 'center',
    });
  }
}
