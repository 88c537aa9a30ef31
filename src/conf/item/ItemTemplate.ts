import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from './AwardItem';
import { ColorTemplate } from './ColorTemplate';
import type { ItemCategoryTemplate } from './item';

/** Kinds of items, as category templates name them. */
const FRAGMENT = 7;
/** The bags that take spirits and devil stones in. */
const ELF_PACK = 4;
const DEVIL_STONE_PACK = 9;

/** What an item is, whoever holds it. */
export class ItemTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  /** The rank of gear within its line. */
  grade = 0;
  category = 0;
  icon = '';
  desc = '';
  /** So many share a place in the bag; 0: any number. */
  stack = 0;
  /** What the item stands for: the warrior of a card, the form of a fragment, the apparel of its material. */
  target = 0;
  /** In jade. */
  price: AwardItem | null = null;
  /** How long it lasts, in ms; 0: for ever. */
  term = 0;
  /** What using it brings. */
  awards: AwardItem[] = [];
  /** Its icon glows. */
  halo = false;
  /** Players can come by it. */
  obtain = true;
  /** Where it comes from: "1#kind#target" leads there, "2#text" only tells. */
  path: string[] = [];
  featureId = 0;

  /** Fragments: how many make up the whole. Things that feed others: the experience that one gives. */
  resNum = 0;
  /** What fragments make up, and the piece into which gear is forged. */
  forgeResult = 0;
  /** It can be used from the bag. */
  usable = false;
  /** It waits to be used: a red dot on its cell. */
  available = false;

  /** The quick-use box offers it when it comes in; with `showNotEnough`, only while fewer of that item are held. */
  showUseView = false;
  showNotEnough: AwardItem | null = null;
  /** A quick use takes the whole stack. */
  batch = false;

  static getTemplateListByCategory(category: number): ItemTemplate[] {
    return GameConfig.getGroup('item', 'category', category);
  }

  /** The card of a warrior. */
  static getTemplateByWarriorId(warriorId: number): ItemTemplate | null {
    return GameConfig.getGroup('item', 'target', warriorId).find((item) => item.isWarriorCard()) ?? null;
  }

  /** Fragments of stones may lie in the same bag. */
  get isDevilStone(): boolean {
    return this.getItemCategoryTemplate()?.packIndex === DEVIL_STONE_PACK && !this.isFragment();
  }

  getItemCategoryTemplate(): ItemCategoryTemplate {
    return GameConfig.getItemCategoryTemplate(this.category)!;
  }

  getHexColor(): string {
    return ColorTemplate.getHexColor(this.color);
  }

  getHexColorInBright(): string {
    return ColorTemplate.getHexColorInBright(this.color);
  }

  isWarriorCard(): boolean {
    return this.category === 501;
  }

  isWarriorFormCard(): boolean {
    return this.category === 502;
  }

  /** The card of a hero's further form, or a fragment of it. */
  isOfForm(): boolean {
    return this.isWarriorFormCard() || this.category === 705;
  }

  /** Stands for a card in lists, without being one that recruits. */
  isFakeWarriorCard(): boolean {
    return this.category === 503;
  }

  /** A pack of which the player chooses one award. */
  isFreeGift(): boolean {
    return this.category === 308;
  }

  isElf(): boolean {
    return this.getItemCategoryTemplate()?.packIndex === ELF_PACK;
  }

  /** The card of a gu. */
  get isGu(): boolean {
    return this.category === 1001;
  }

  /** A map that leads to a spirit. */
  isElfTreasure(): boolean {
    return this.category === 1301;
  }

  isFragment(): boolean {
    return this.getItemCategoryTemplate()?.type === FRAGMENT;
  }

  /** Its pieces make up a gift pack, which the player opens himself. */
  isGiftFragment(): boolean {
    return this.isFragment() && GameConfig.getItemTemplate(this.forgeResult)?.category === 301;
  }
}
