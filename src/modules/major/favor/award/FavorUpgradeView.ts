import { type AttrLine, AttrRows, ResultPopup } from '@/component';
import type { Named } from '@/component/layout';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Ease, Image, Rect, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { drawHeart } from '../drawHeart';
import type layout from './FavorUpgradeView.layout';

const HEART = 76;
/** Where his portrait stands in its picture, which cuts it off below. */
const BODY = { x: 46, y: 40, width: 560, height: 665 };
const RISE_MS = 500;

export interface FavorUpgradeView extends Named<typeof layout> {}

/** A partner likes the player more than before: his new level, and what all that were gained have brought. */
export class FavorUpgradeView extends ResultPopup {
  private readonly rows = new AttrRows();
  private readonly portrait = new Image();

  constructor(
    readonly favorNpc: FavorNpc,
    readonly oldLevel: number,
  ) {
    super({ title: '好感提升', tap: 'beside', earlyTap: 'skip' });
  }

  override createChildren(): void {
    super.createChildren();
    const { favorNpc: npc, oldLevel, rows, portrait, heartView, confirmBtn } = this;
    drawHeart(heartView.graphics, npc.favorLevel, HEART);
    this.levelLabel.text = npc.getLevelTemplate()?.name ?? '';
    portrait.skin = AssetsUtil.getBodyUrl(npc.getWarrior().getForm().template.actualAssets);
    this.bodyBox.addChild(portrait).pos(BODY.x, BODY.y).size(BODY.width, BODY.height);
    this.bodyBox.scrollRect = new Rect(0, 0, this.bodyBox.width, this.bodyBox.height);
    this.rowsBox.addChild(rows).setData(linesSince(npc, oldLevel));
    // Several levels at once have more to tell.
    const more = Math.max(0, rows.height - this.rowsBox.height);
    confirmBtn.y += more;
    this.content.height += more;
    confirmBtn.on('click', this, this.close);
  }

  protected override startOpening(): void {
    super.startOpening();
    this.portrait.visible = this.rows.visible = false;
  }

  /** He comes up, then his gifts slide in. */
  protected override play(done: () => void): void {
    const ms = SpeedUtil.transformTime(RISE_MS);
    this.portrait.visible = true;
    Tween.from(this.portrait, { y: this.bodyBox.height, alpha: 0 }, ms, Ease.backOut, () => this.showBodyEnd(done));
  }

  protected override finish(): void {
    Tween.clearAll(this.portrait);
    this.portrait.y = BODY.y;
    this.portrait.alpha = 1;
    this.rows.visible = true;
    this.rows.finish();
  }

  private showBodyEnd(done: () => void): void {
    this.rows.visible = true;
    this.rows.play(done);
  }
}

/** What the levels since then have earned together. */
export const creditSince = (npc: FavorNpc, oldLevel: number): number =>
  npc
    .getLevelList()
    .filter(({ level }) => level > oldLevel && level <= npc.favorLevel)
    .reduce((sum, { creditExp }) => sum + creditExp, 0);

/** What has changed since then, as it was and as it is. */
function linesSince(npc: FavorNpc, oldLevel: number): AttrLine[] {
  const before = npc.getAdditionPropList(oldLevel);
  const credit = GameData.creditData.getCreditNum();
  const gains = Object.entries(npc.getAdditionPropList()).filter(([key, value]) => value !== before[key]);
  return [
    { name: '好感等級', value: oldLevel, next: npc.favorLevel },
    ...gains.map(([key, value]) => ({
      name: PropertyConstants.getTitle(key),
      value: `+${before[key] ?? 0}`,
      next: `+${value}`,
    })),
    { name: GameData.creditData.item.getTemplate().name, value: credit - creditSince(npc, oldLevel), next: credit },
  ];
}
