import { FormMarks, type ShowcaseData, TooltipProxy } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { GuideClient } from '@/view/GuideClient';
import { WarriorBaseView } from '../WarriorBaseView';
import { GuEquipBottomViewItem } from './GuEquipBottomViewItem';
import type layout from './GuEquipView.layout';

const GUIDE = 25006;
const FIRST_SLOT = 1;
const RULE = 7804;
/** The slots stand in two staggered lines. */
const SLOT = { x: 10, stepX: 104, y: 8, stepY: 116 };
const MARKS = { x: 116, y: 36 };

export interface GuEquipView extends Named<typeof layout> {}

/** A hero with the gu that serve him. */
export class GuEquipView extends WarriorBaseView implements GuideClient {
  /** By the numbers of their slots. */
  readonly guPosMap: Record<number, GuEquipBottomViewItem> = {};
  private readonly marks = new FormMarks();

  constructor(warrior: Warrior) {
    super(warrior, 'GuEquipView');
  }

  getGuideList(): number[] {
    return [GUIDE];
  }

  getGuideTarget(): Sprite | null {
    const { featureData, guData, warriorData } = GameData;
    const suits =
      featureData.isFeatureOpen(FeatureId.GU_EQUIP) && guData.recruitedList.length && warriorData.noWarriorEquipGu;
    return (this.visible && suits && this.guPosMap[FIRST_SLOT]) || null;
  }

  getGuideRect(): null {
    return null;
  }

  /** The plate tells the power of the gu alone. */
  protected override describe(warrior: Warrior): ShowcaseData {
    return { ...super.describe(warrior), power: warrior.gear.getGuFc() };
  }

  protected createParts(): void {
    const { content = '' } = GameConfig.getRuleTemplate(RULE) ?? {};
    this.bg.addChild(this.marks).pos(MARKS.x, MARKS.y);
    new TooltipProxy(this.ruleBtn, content);
    this.initGuPosList();
  }

  protected draw(): void {
    const { warrior, guPosMap } = this;
    this.marks.setData(warrior.getFormTemplate());
    for (const slot of warrior.gear.guList) if (guPosMap[slot.pos]) guPosMap[slot.pos].dataSource = slot;
  }

  /** A cell for each slot that there is, on the thread that runs from one to the next. */
  private initGuPosList(): void {
    const { panelSp, guPosMap } = this;
    const slots = GameConfig.getSheetList('guPosOpen', 'pos');
    const half = GuEquipBottomViewItem.SIZE / 2;
    // The way's share within a cell: there the thread would run through the words.
    const share = half / SLOT.stepY;
    const cells = slots.map(({ pos }, i) => {
      const cell = new GuEquipBottomViewItem();
      guPosMap[pos] = cell;
      return cell.pos(SLOT.x + SLOT.stepX * i, SLOT.y + (i % 2) * SLOT.stepY);
    });
    cells.forEach(({ x, y }, i) => {
      const next = cells[i + 1];
      if (!next) return;
      const [dx, dy] = [(next.x - x) * share, (next.y - y) * share];
      const from = [x + half + dx, y + half + dy] as const;
      panelSp.graphics.drawLine(...from, next.x + half - dx, next.y + half - dy, gold[500], 3);
    });
    panelSp.addChildren(...cells);
    panelSp.size(SLOT.x * 2 + SLOT.stepX * slots.length, 2 * SLOT.stepY);
  }
}
