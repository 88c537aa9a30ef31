/*
 * Draws the boss's portrait, name, level and element, and offers subclasses a bar with a line of
 * text on it. `setData` keeps the record and paints what stays the same during the fight. The
 * changing part goes through `drawHp`, which subclasses implement with `drawBar` and `writeOnBar`;
 * each of these clears and repaints a sprite of its own, so one can change without the other.
 */
import type { SkinName } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { shorten } from '@/component/list/lines';
import { WarriorElement } from '@/component/warrior/WarriorElement';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FightRecord } from '@/model/meta/fight/FightRecord';

const PORTRAIT = { x: 6, y: 6, size: 88 };
const HEIGHT = 104;
export const NAME = { x: 112, y: 24, size: 26 };
const BAR = { x: 88, y: 44, height: 30, rim: 4 };
const LEVEL = { x: 24, y: 80, width: 52, height: 24 };
const ELEMENT_SCALE = 0.66;
/** A filling can't be drawn narrower than its two round ends. */
const LEAST_FILL = 24;
const WRITING = { stroke: ink[900], valign: 'middle' } as const;

/** Who the boss is, beside a bar that the subclass fills. */
export abstract class BossHeadView extends Sprite {
  /**
   * Null until `setData` has run, so subclasses must allow for that when they read it.
   */
  protected record: FightRecord | null = null;
  /**
   * The order of these three is the order of drawing: the text lies over the bar, and the portrait
   * over both.
   */
  private readonly barView = this.addChild(new Sprite());
  private readonly hurtView = this.addChild(new Sprite());
  private readonly avatarView = this.addChild(new Sprite());

  /**
   * Without a `nameWidth` the name may run to the right edge: a width of 648 leaves it 536. A
   * subclass passes less to keep room beside it.
   */
  constructor(
    width: number,
    private readonly frame: SkinName,
    private readonly nameWidth = width - NAME.x,
  ) {
    super();
    this.size(width, HEIGHT);
  }

  setData(record: FightRecord): void {
    this.record = record;
    this.draw(record);
  }

  /** The damage that he has taken so far. */
  abstract drawHp(damage: number): void;

  /** Fillings from the lowest to the uppermost, each with the share of the bar that it covers. */
  protected drawBar(...fillings: [skin: SkinName, share: number][]): void {
    const { graphics } = this.barView;
    const { x, y, height, rim } = BAR;
    const width = this.width - x;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'barBg', x, y, width, height);
    for (const [skin, share] of fillings) {
      // At a width of 648 there are 560 - 8 = 552 pixels to fill: a share of 0.5 gives 276, and
      // 0.01 is raised from 5.5 to 24. A share above 1 counts as 1.
      const fill = Math.max(LEAST_FILL, (width - 2 * rim) * Math.min(1, share));
      // A share of zero is skipped, or the least width would show a stub on an empty bar.
      if (share > 0) TextureUtil.drawSkin(graphics, skin, x + rim, y + rim, fill, height - 2 * rim);
    }
  }

  protected writeOnBar(text: string): void {
    const { graphics } = this.hurtView;
    const style = { ...WRITING, font: 'body', size: 22, bold: true, color: onDark.text, align: 'center' } as const;
    graphics.clear();
    // Centred on the bar, not on the whole head: the middle between the bar's left end and the
    // right edge.
    graphics.fillText(text, (BAR.x + this.width) / 2, BAR.y + BAR.height / 2, style);
  }

  private draw({ defender }: FightRecord): void {
    const { graphics } = this.avatarView;
    const { x, y, size } = PORTRAIT;
    // The first fighter stands in when none is marked as a boss; with an empty list it is
    // undefined, and the lines below allow for that.
    const fighter = defender.warriorList.find((one) => one.isPveBoss()) ?? defender.warriorList[0];
    // The defender's `playerId` is looked up as the id of a PvE point. If one is found, its first
    // warrior decides level and element ahead of the fighter.
    const leader = GameConfig.getPvePointTemplate(defender.playerId)?.warriors[0];
    const template = leader ? GameConfig.getPveWarriorTemplate(leader) : null;
    // `||` and not `??`, so that an empty string falls through to the fighter's picture as well.
    const face = defender.bodyAssets || fighter?.bodyAssets;
    const element = template?.getUnitTemplate()?.elementType ?? fighter?.elementType;
    const level = template?.level ?? fighter?.level;

    if (face) drawPicture(graphics, AssetsUtil.getRoleHeadUrl(face), x, y, size, size);
    // Painted after the face, so the frame covers its edges.
    TextureUtil.drawSkin(graphics, this.frame, x, y, size, size);
    if (element) this.avatarView.addChild(new WarriorElement(element)).scale(ELEMENT_SCALE).mouseEnabled = false;
    const name = shorten(defender.name || fighter?.name || '', this.nameWidth, NAME.size);
    graphics.fillText(name, NAME.x, NAME.y, { ...WRITING, font: 'title', size: NAME.size, color: gold[100] });
    if (!level) return;
    TextureUtil.drawSkin(graphics, 'levelTag', LEVEL.x, LEVEL.y, LEVEL.width, LEVEL.height);
    const style = { font: 'body', size: 18, bold: true, color: gold[100], align: 'center', valign: 'middle' } as const;
    graphics.fillText(String(level), LEVEL.x + LEVEL.width / 2, LEVEL.y + LEVEL.height / 2, style);
  }
}
