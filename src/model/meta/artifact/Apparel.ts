import type { ApparelLevelTemplate, ApparelTemplate } from '@/conf/artifact/artifact';
import { GameConfig } from '@/conf/GameConfig';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** Category of what advances the looks. */
const MATERIAL = 345;

/** A look of the protagonist: clothes, or a weapon's. Those that he begins with have the id of their type. */
export class Apparel extends Flagable {
  static readonly BODY = 1;
  static readonly WEAPON = 2;

  /** The item that activates it is there. */
  static readonly FLAG_ACTIVATABLE = 2;
  /** The next level can be paid. */
  static readonly FLAG_UPGRADE = 4;

  constructor(readonly templateId = 0) {
    super();
  }

  get isInitBody(): boolean {
    return this.templateId === Apparel.BODY;
  }

  get isWeapon(): boolean {
    return this.type === Apparel.WEAPON;
  }

  get hasRedDot(): boolean {
    return this.hasFlag(Apparel.FLAG_ACTIVATABLE) || this.hasFlag(Apparel.FLAG_UPGRADE);
  }

  get type(): number {
    return this.getTemplate()?.type ?? this.templateId;
  }

  /** 0: it isn't activated. */
  get level(): number {
    return GameData.apparelData.levels[this.templateId] ?? 0;
  }

  get active(): boolean {
    return !this.getTemplate() || this.level > 0;
  }

  get worn(): boolean {
    const { profile } = GameData;
    return this === profile.getBodyApparel() || this === profile.getWeaponApparel();
  }

  get hasSecondLight(): boolean {
    return !!this.getTemplate()?.lightAssets;
  }

  /** The second light burns at the top level. */
  get isLightOpen(): boolean {
    return this.hasSecondLight && this.active && !this.getNextTemplate();
  }

  getName(): string {
    return this.getTemplate()?.name ?? (this.isInitBody ? '布衣' : '隨身');
  }

  /** Null for what he begins with. */
  getTemplate(): ApparelTemplate | null {
    return GameConfig.getApparelTemplate(this.templateId);
  }

  /** Clothes: the protagonist in them. A weapon: in his hand. 0 for what he begins with. */
  getAssets(light = 1): number {
    const { assets = 0, lightAssets = 0 } = this.getTemplate() ?? {};
    return (light === 2 && lightAssets) || assets;
  }

  /** Null at the top, and before it is activated. */
  getNextTemplate(): ApparelLevelTemplate | null {
    return this.level ? GameConfig.getApparelLevelTemplate(this.templateId, this.level + 1) : null;
  }

  getUpgradeCost(): ConsumeItem | null {
    const next = this.getNextTemplate();
    const materials = next ? ItemTemplate.getTemplateListByCategory(MATERIAL) : [];
    const material = materials.find(({ target }) => target === this.templateId);
    return next && material ? ConsumeItem.createBy(material.id, next.consumeNum) : null;
  }

  /** What it adds, and before it is activated, what it will. */
  getLevelTemplate(): ApparelLevelTemplate | null {
    const { level } = this;
    if (!level) return this.getTemplate()?.getInitLevelTemplate() ?? null;
    return GameConfig.getApparelLevelTemplate(this.templateId, level);
  }
}
