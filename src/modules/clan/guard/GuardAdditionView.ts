import { hover } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { measureTextWidth, Sprite } from '@/engine';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';

/** On the lowest stage it ends right above the horns of the first beast. */
const [SIZE, LINE, PADDING, GAP] = [20, 26, 18, 10];
const [HEAD, FOOT] = [32, 30];
const NOTE = '加成對仙盟全體生效';
const ARROW = 18;
const BOB = { x: 0, y: 2, ms: 1600 };

/** What the beasts give every member, and what the player's unsaved choice would change. */
export class GuardAdditionView extends Sprite {
  private readonly arrows = this.addChild(new Sprite());

  constructor() {
    super();
    hover(this.arrows, BOB);
  }

  draw(guards: ClanGuards): void {
    const { graphics, arrows } = this;
    const lines = linesOf(guards);
    const style = { font: 'body', size: SIZE, valign: 'middle' } as const;
    const widest = (texts: string[]) => Math.max(0, ...texts.map((text) => measureTextWidth(text, SIZE, 'body')));
    const valueX = PADDING + widest(lines.map(({ name }) => name)) + GAP;
    const gainX = valueX + widest(lines.map(({ value }) => value)) + GAP;
    const gainText = (gain: number) => `${gain > 0 ? '+' : '-'}${Math.abs(gain)}`;
    const gains = lines.filter(({ gain }) => gain).map(({ gain }) => gainText(gain));
    const width = Math.max(
      PADDING * 2 + measureTextWidth(NOTE, 18, 'body'),
      gainX + (gains.length ? ARROW + 6 + widest(gains) : 0) + PADDING - GAP,
    );
    const height = HEAD + lines.length * LINE + FOOT + 2;
    this.size(width, height);
    graphics.clear();
    arrows.graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, width, height);
    graphics.fillText('守護加成', PADDING, HEAD / 2 + 2, { ...style, font: 'title', color: onDark.number });
    for (const [i, { name, value, gain }] of lines.entries()) {
      const y = HEAD + (i + 0.5) * LINE;
      graphics.fillText(name, PADDING, y, { ...style, color: onDark.soft });
      graphics.fillText(value, valueX, y, { ...style, color: onDark.text });
      if (!gain) continue;
      const color = gain > 0 ? onDark.good : onDark.bad;
      const [tip, foot] = gain > 0 ? [y - 8, y + 8] : [y + 8, y - 8];
      arrows.graphics.drawPoly(gainX, 0, [0, foot, ARROW / 2, tip, ARROW, foot], color);
      graphics.fillText(gainText(gain), gainX + ARROW + 6, y, { ...style, color });
    }
    graphics.drawRect(PADDING, height - FOOT, width - 2 * PADDING, 1, onDark.soft);
    graphics.fillText(NOTE, PADDING, height - FOOT / 2, { ...style, size: 18, color: onDark.soft });
  }
}

/** What the beasts on show give, and how much more or less it would be with those that the player has just picked. */
function linesOf(guards: ClanGuards): { name: string; value: string; gain: number }[] {
  const [saved, wanted] = [guards.getClanGuardAddition(), guards.getClanGuardTempAddition()];
  const keys = PropertyConstants.SECONDARR_PROP_LV_LIST.filter((key) => saved[key] || wanted[key]);
  return keys.map((key) => {
    const [now, then] = [saved[key] ?? 0, wanted[key] ?? 0];
    const value = PropertyConstants.getFormatValue(key, now);
    return { name: PropertyConstants.getShortTitle(key), value, gain: then - now };
  });
}
