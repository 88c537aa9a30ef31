import { type PickEntry, ResolveView } from '@/component';
import { STONE_AURA } from '@/conf/goods';
import { AlertContext } from '@/core/ui';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';

const STONES = 9;

/** The tab on which stones that nobody wears become stone aura. */
export class DevilStoneResolveView extends ResolveView {
  constructor() {
    const source = GameData.itemData.getItemPack(STONES);
    super({ source, colors: [2, 3, 4], yields: STONE_AURA, counter: '顆', emptyText: '沒有可分解的魄晶', ask });
  }

  protected listItems(): Item[] {
    const stones = GameData.itemData.getItemPack(STONES).getItemList();
    return stones
      .filter(({ template, lock }) => template.isDevilStone && !lock)
      .sort((a, b) => this.worthOf(a) - this.worthOf(b));
  }

  protected worthOf(item: Item): number {
    return (item.getDevilStoneTemplate()?.resolveNum ?? 0) * item.num;
  }
}

/** A stone of a higher tier has cost the forge a lot. */
function ask({ item }: PickEntry, pick: () => void): void {
  if (!item.getDevilStoneTemplate()?.mixLevel) {
    pick();
    return;
  }
  const text = GameResource.fill('是否確認選擇<#o>{0}<#n>進行分解操作？', item.template.name);
  const question = new AlertContext(text, pick, null, 'center');
  question.title = '確認選擇魄晶';
  askUnless(silencedThisLogin(GameData.devilMirageData, 'stoneResolveCheck'), question);
}
