import { type PickEntry, PickGrid, QualityChecks, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './DevilStoneResolveView.layout';

const STONES = 9;
const STONE_AURA = 10100071;

/** A box for each of these ticks all its stones. */
const COLORS = [2, 3, 4];

const auraOf = (item: Item) => (item.getDevilStoneTemplate()?.resolveNum ?? 0) * item.num;

export interface DevilStoneResolveView extends Named<typeof layout> {}

/** The tab on which stones that nobody wears become stone aura. */
export class DevilStoneResolveView extends AbstractFullPopup {
  readonly grid = new PickGrid({
    ...{ columns: 4, names: true, notes: true, emptyText: '沒有可分解的魄晶' },
    ask: (entry, pick) => this.ask(entry, pick),
  });
  private readonly checks = new QualityChecks(this.grid, COLORS);
  private readonly pack = GameData.itemData.getItemPack(STONES);

  /** In the order in which they were ticked. */
  get resolveItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    this.colorBox.addChild(this.checks);
    this.pack.onUpdate(this, () => this.callLater(this, this.setResolve));
    this.fill(true);
  }

  /** Lists what is left. */
  setResolve(): void {
    this.fill(false);
  }

  private fill(anew: boolean): void {
    const stones = this.pack.getItemList().filter(({ template, lock }) => template.isDevilStone && !lock);
    const entries = stones
      .sort((a, b) => auraOf(a) - auraOf(b))
      .map((item) => ({ key: item.id, item, note: GameResource.getResource('魄晶靈氣+{0}', auraOf(item)) }));
    this.grid.setData(entries, anew);
    this.checks.draw();
    this.drawPicked();
  }

  /** A stone of a higher tier has cost the forge a lot. */
  private ask({ item }: PickEntry, pick: () => void): void {
    const { devilMirageData } = GameData;
    if (!item.getDevilStoneTemplate()?.mixLevel || !devilMirageData.stoneResolveCheck) {
      pick();
      return;
    }
    const yes = (ticked: boolean) => {
      devilMirageData.stoneResolveCheck = !ticked;
      pick();
    };
    const text = GameResource.getResource('是否確認選擇<#o>{0}<#n>進行分解操作？', item.template.name);
    const question = new AlertContext(text, yes, null, 'center');
    question.title = '確認選擇魄晶';
    AlertView.confirm(Object.assign(question, { check: true, checkText: '本次登入期間不再提示' }));
  }

  private drawPicked(): void {
    const { resolveItemList: picked } = this;
    const sum = picked.reduce((all, item) => all + auraOf(item), 0);
    const gain = TextUtil.getSmallPriceText(GameResource.getLongNumber(sum), STONE_AURA, '#g');
    writeIn(this.sumBox, `已選<#o>${picked.length}<#n>顆，可得 ${gain}`, { size: 24 });
  }
}
