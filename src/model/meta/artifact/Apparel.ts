import type { ApparelLevelTemplate, ApparelTemplate } from '@/conf/artifact/artifact';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A look of the protagonist: clothes, or a weapon's. Those that he begins with have the id of their type. */
export class Apparel extends Flagable {
  static readonly BODY = 1;
  static readonly WEAPON = 2;

  /** The item that activates it is there. */
  static readonly FLAG_ACTIVATABLE = 2;

  constructor(readonly templateId = 0) {
    super();
  }

  get isInitBody(): boolean {
    return this.templateId === Apparel.BODY;
  }

  get isInitWeapon(): boolean {
    return this.templateId === Apparel.WEAPON;
  }

  get isWeapon(): boolean {
    return this.type === Apparel.WEAPON;
  }

  get hasRedDot(): boolean {
    return this.hasFlag(Apparel.FLAG_ACTIVATABLE);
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

  getName(): string {
    return this.getTemplate()?.name ?? (this.isInitBody ? '布衣' : '素手');
  }

  /** Null for what he begins with. */
  getTemplate(): ApparelTemplate | null {
    return GameConfig.getApparelTemplate(this.templateId);
  }

  /** What it adds, and before it is activated, what it will. */
  getLevelTemplate(): ApparelLevelTemplate | null {
    const { level } = this;
    if (!level) return this.getTemplate()?.getInitLevelTemplate() ?? null;
    return GameConfig.getApparelLevelTemplate(this.templateId, level);
  }
}
