import { AttrRows, ResultPopup } from '@/component';
import type { Named } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawPicture, Ease, Image, Rect, Tween } from '@/engine';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './FavorUpgradeView.layout';

const HEART = { width: 76, height: 69 };
/** Where his portrait stands in its picture, which cuts it off below. */
const BODY = { x: 84, y: 14 };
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
    const { favorNpc: npc, oldLevel, rows, portrait, heartView } = this;
    const { graphics } = heartView;
    drawPicture(graphics, 'ui/favor/heart.png', 0, 0, HEART.width, HEART.height);
    graphics.fillText(String(npc.favorLevel), HEART.width / 2, HEART.height / 2 - 3, {
      ...{ font: 'title', size: 34, color: gold[100], stroke: ink[900], align: 'center', valign: 'middle' },
    });
    this.levelLabel.text = npc.getLevelTempalte()?.name ?? '';
    portrait.skin = AssetsUtil.getBigHeadUrl(npc.getWarrior().getForm().template.actualAssets);
    this.bodyBox.addChild(portrait).pos(BODY.x, BODY.y);
    this.bodyBox.scrollRect = new Rect(0, 0, this.bodyBox.width, this.bodyBox.height);
    this.rowsBox.addChild(rows).setData(
      [
        { name: '好感等級', value: `${oldLevel}級`, next: `${npc.favorLevel}級` },
        ...Object.entries(gainsSince(npc, oldLevel)).map(([key, value]) => ({
          name: PropertyConstants.getTitle(key),
          value: `+${value}`,
        })),
        { name: GameData.creditData.item.getTemplate().name, value: `+${creditSince(npc, oldLevel)}` },
      ].slice(0, 4),
    );
    this.confirmBtn.on('click', this, this.close);
  }

  /** He comes up, then his gifts slide in. */
  protected override play(done: () => void): void {
    const ms = SpeedUtil.transformTime(RISE_MS);
    Tween.from(this.portrait, { y: this.bodyBox.height, alpha: 0 }, ms, Ease.backOut, () => this.showBodyEnd(done));
  }

  protected override finish(): void {
    Tween.clearAll(this.portrait);
    this.portrait.y = BODY.y;
    this.portrait.alpha = 1;
    this.rows.finish();
  }

  private showBodyEnd(done: () => void): void {
    this.rows.play(done);
  }
}

const levelsSince = (npc: FavorNpc, oldLevel: number) =>
  npc.getLevelList().filter(({ level }) => level > oldLevel && level <= npc.favorLevel);

/** What the levels since then have earned together. */
export const creditSince = (npc: FavorNpc, oldLevel: number): number =>
  levelsSince(npc, oldLevel).reduce((sum, { creditExp }) => sum + creditExp, 0);

function gainsSince(npc: FavorNpc, oldLevel: number): Record<string, number> {
  const sum: Record<string, number> = {};
  for (const template of levelsSince(npc, oldLevel)) {
    const gains = PropertyConstants.pick(template, PropertyConstants.SECONDARR_PROP_LV_LIST);
    for (const [key, value] of Object.entries(gains)) sum[key] = (sum[key] ?? 0) + value;
  }
  return sum;
}
