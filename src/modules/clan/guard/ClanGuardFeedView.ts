import { PickGrid, RecordLines, type RichLine, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS } from '@/conf/goods';
import { Point } from '@/engine';
import type { ClanGuardFeedLog, ClanGuards } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanGuardFeedView.layout';

const FOOD = 341;
const TIP = '投餵可提升守護獸等級獲得<#o>更多屬性<#n>，<br>優先投餵<#g>低等級<#n>守護獸';
const LINES = { width: 692, empty: '當前暫無投餵記錄' };

export interface ClanGuardFeedView extends Named<typeof layout> {}

/** Food for the beasts, and who has fed them last. */
export class ClanGuardFeedView extends AbstractFullPopup {
  readonly grid = new PickGrid<Item>({ single: true, notes: true, columns: 5 });
  private readonly records = new RecordLines(LINES);
  /** The kinds that there were, the cheapest first. */
  private order: number[] = [];

  constructor(private readonly guards: ClanGuards) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.itemBox.addChild(this.grid);
    this.recordBg.addChild(this.records);
    writeIn(this.tipBg, TIP, { align: 'center', size: 18 });
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.onUpdate);
    GameData.featureData.getFeature(FeatureId.CLAN_GUARD_FEED).onUpdate(this, this.drawDot);
    this.onUpdate();
    this.drawRecord();
    this.drawDot();
  }

  getFood(): Item[] {
    const food = GameData.itemData.getItemPack(PROPS).getItemListByCategory(FOOD);
    return [...food].sort((a, b) => a.getTemplate().color - b.getTemplate().color);
  }

  get selected(): Item | null {
    return this.grid.pickedItems[0] ?? null;
  }

  /** One that is used up gives way to the one before it. */
  onUpdate(): void {
    const { grid } = this;
    const food = this.getFood();
    const before = grid.picked[0];
    const index = before ? this.order.indexOf(Number(before.key)) : 0;
    grid.setData(
      food.map((item) => ({
        key: item.templateId,
        item,
        note: GameResource.fill('經驗+{0}', item.getTemplate().resNum),
      })),
    );
    this.order = food.map(({ templateId }) => templateId);
    if (!grid.picked.length && food.length)
      grid.pick([food[Math.max(0, Math.min(index - 1, food.length - 1))].templateId]);
    this.emptyLabel.visible = !food.length;
  }

  drawRecord(): void {
    const { feedList } = this.guards;
    if (feedList) this.records.setData(feedList.map(lineOf));
  }

  /** The newest slides in. */
  addFeedText(): void {
    const newest = this.guards.feedList?.at(-1);
    if (newest) this.records.add(lineOf(newest));
  }

  upAutoBtn(isAuto: boolean): void {
    this.autoBtn.label = isAuto ? '取消' : '自動投餵';
    this.feedBtn.disabled = isAuto;
  }

  private drawDot(): void {
    showRedDot(this.feedBtn, GameData.featureData.getFeature(FeatureId.CLAN_GUARD_FEED).displayTipNum > 0);
  }

  /** The chosen food on the stage, from where it flies. */
  getItemCellPoint(): Point | null {
    const { selected } = this;
    const cell = selected && this.grid.findCell(({ item }) => item === selected);
    return cell?.localToGlobal(new Point(cell.width / 2, cell.width / 2)) ?? null;
  }
}

function lineOf({ profileName, guardTemplateId, exp }: ClanGuardFeedLog): RichLine {
  const kind = GameConfig.getClanGuardTemplate(guardTemplateId);
  const pattern = '<#o>{0}<#n>投餵了<{1}>{2}<#n>　經驗+{3}';
  return [pattern, profileName, kind?.getHexColor() ?? '', kind?.name ?? '', exp];
}
