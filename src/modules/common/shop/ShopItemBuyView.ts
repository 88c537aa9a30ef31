import { CountPopup, FcView, mostToBuy, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Item } from '@/model/meta/item/Item';
import type { ShopContext } from '@/model/meta/shop/ShopContext';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { limitOf } from './limitOf';
import { GUIDES_BUY } from './shopGuides';

const FRAGMENTS = [703, 705];
/** The kind of things that have a power of their own. */
const ARTIFACT = 14;
const LINE = 36;

function mostOf(shopItem: ShopItem): number {
  const { consumeItem: price, limitBuy, maxBuy: cap } = shopItem.getTemplate();
  return mostToBuy({ left: limitBuy > 0 ? limitBuy - shopItem.realBought : undefined, cap, price });
}

/** How many of a good the player wants. */
export class ShopItemBuyView extends CountPopup implements GuideClient {
  readonly shopItem: ShopItem;

  constructor({ shopItem, buyNum }: ShopContext) {
    const { awardItem, consumeItem } = shopItem.getTemplate();
    super({
      of: shopItem,
      max: () => mostOf(shopItem),
      first: buyNum,
      item: awardItem!,
      description: describe(awardItem!.getTemplate()),
      limit: () => limitOf(shopItem),
      price: (count) => consumeItem && { id: consumeItem.id, num: consumeItem.num * count },
    });
    this.shopItem = shopItem;
  }

  getGuideList(): number[] {
    return Object.keys(GUIDES_BUY).map(Number);
  }

  getGuideTarget(id: number): Sprite | null {
    const { id: good, consumeItem } = this.shopItem.getTemplate();
    const isPayable = !consumeItem || GameUtil.checkItemConsume(consumeItem);
    return GUIDES_BUY[id] === good && isPayable ? this.buyBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected override sections(): Sprite[] {
    const [head, ...rest] = super.sections();
    const item = this.shopItem.getTemplate().awardItem!.getTemplate();
    const form = recruitedBy(item);
    if (form) return [head, this.createRecruitNote(form), ...rest];
    const power = item.getItemCategoryTemplate().type === ARTIFACT ? Item.createBy(item.id, 1).getFc() : 0;
    return power > 0 ? [head, this.createPower(power), ...rest] : [head, ...rest];
  }

  private createPower(power: number): Sprite {
    const { x, width } = this.itemBox;
    const box = new Sprite().size(width, 46).pos(x, 0);
    box
      .addChild(new FcView('center'))
      .pos(width / 2, 0)
      .setValue(power);
    return box;
  }

  private createRecruitNote(form: WarriorFormTemplate): Sprite {
    const { x, width } = this.itemBox;
    const lines = [
      GameResource.fill('使用後可招募夥伴[{0}]', form.name),
      GameResource.fill('夥伴已招募則分解為{0}碎片', form.getStarLevelTemplate().fragmentNum),
    ];
    const box = new Sprite().size(width, (lines.length + 1) * LINE).pos(x, 0);
    TextureUtil.drawSkin(box.graphics, 'well', 0, 0, width, box.height);
    lines.forEach((line, i) => {
      const lineBox = box.addChild(new Sprite().size(width, LINE).pos(0, (i + 0.5) * LINE));
      writeIn(lineBox, line, { color: onPaper.number, align: 'center' });
    });
    return box;
  }
}

function recruitedBy(item: ItemTemplate): WarriorFormTemplate | null {
  if (item.isWarriorCard()) return GameConfig.getWarriorTemplate(item.target)?.getInitFormTemplate() ?? null;
  return item.isWarriorFormCard() ? GameConfig.getWarriorFormTemplate(item.target) : null;
}

function describe(item: ItemTemplate): string {
  return recruitedBy(item) || FRAGMENTS.includes(item.category) ? '' : GameData.itemData.getDesc(item);
}
