import { ExpBar, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import type { Career } from '@/model/meta/career/Career';
import { GameUtil } from '@/model/meta/GameUtil';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './CareerInfoView.layout';
import { STORE } from './CareerInfoView.layout';
import type { CareerLook } from './careerLook';

/** The step that points at the trader's button. */
export const SALE_GUIDE = 17205;

const NO_BONUS = '尚未獲得等級加成';
const [BONUS_LINE, DEED_LINE] = [30, 32];

export interface CareerInfoView extends Named<typeof layout> {}

/** How far the player has come in a career, before a scene of it. Below lies what it has brought him. */
export abstract class CareerInfoView extends AbstractFullPopup {
  protected career: Career | null = null;
  private readonly expBar: ExpBar;

  constructor(readonly look: CareerLook) {
    super();
    this.expBar = new ExpBar({ need: look.exp().need, width: 632 });
  }

  /** The titles of the two lower parts, four characters each, and the button that leads to the trader. */
  protected abstract readonly words: { life: string; store: string; trade: string };
  /** The picture of his title. */
  protected abstract titleOf(career: Career): string;
  /** What the next level with a skill will bring, and what the skills bring already. Tagged texts. */
  protected abstract nextBonus(career: Career): string;
  protected abstract bonuses(career: Career): string[];
  /** What he has done so far. */
  protected abstract deeds(): string[];

  override createChildren(): void {
    super.createChildren();
    const { words } = this;
    this.expBox.addChild(this.expBar);
    this.lifeLabel.text = words.life;
    this.storeLabel.text = words.store;
    this.saleBtn.label = words.trade;
  }

  setData(career: Career | null): void {
    this.career = career;
    follow(this, career, this.onUpdate);
    if (career) this.onUpdate();
  }

  onUpdate(): void {
    const { career } = this;
    if (!career) return;
    this.draw();
    const { buffBox, lifePart } = this;
    const bonuses = this.bonuses(career);
    writeLines(buffBox, bonuses, BONUS_LINE, NO_BONUS);
    writeLines(this.lifeBox, this.deeds(), DEED_LINE);
    // In the middle of what the bonuses leave.
    const bonusEnd = buffBox.y + Math.max(1, Math.ceil(bonuses.length / 2)) * BONUS_LINE;
    lifePart.y = Math.round((bonusEnd + STORE - lifePart.height) / 2);
  }

  /** What changes with experience, and with awards that are taken. */
  draw(): void {
    const { career, look } = this;
    if (!career) return;
    this.titleImg.skin = this.titleOf(career);
    this.levelLabel.text = `${career.getTemplate().name}　${GameUtil.getShowLevel(career.level)}`;
    this.expBar.show(career.level || 1, career.exp);
    writeIn(this.nextBox, this.nextBonus(career), { size: 21, color: onPaper.soft });
    showRedDot(this.levelAwardBtn, look.info().hasLevelAward);
  }
}

/** In two columns, from left to right. */
function writeLines(box: Sprite, lines: readonly string[], height: number, none = ''): void {
  for (const child of [...box.children]) child.destroy();
  if (!lines.length) writeIn(box, none, { size: 23, color: onPaper.soft, align: 'center' });
  else box.graphics.clear();
  for (const [i, line] of lines.entries()) {
    const cell = new Sprite().size(box.width / 2 - 12, height);
    box.addChild(cell).pos((i % 2) * (box.width / 2), Math.floor(i / 2) * height);
    writeIn(cell, line, { size: 22 });
  }
}
