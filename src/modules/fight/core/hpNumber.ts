import { TextureUtil } from '@/component/layout/TextureUtil';
import { FightConstants } from '@/conf/FightConstants';
import { Sprite, Texture } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const { harm, critical, healed } = FightConstants.HP_ART;
const GAP = -6;

/** By the kind of the change. A blow that misses has only its word. */
const looks: Record<number, { art: string; word?: string } | undefined> = {
  1: { art: critical, word: 'ui/fight/core/text_critical.png' },
  2: { art: harm, word: 'ui/fight/core/text_blocked.png' },
  3: { art: '', word: 'ui/fight/core/text_missed.png' },
  4: { art: healed },
};

/** How much life a fighter has lost or won, drawn about its own point. */
export function hpNumber(delta: number, kind: number): Sprite {
  const { art, word } = looks[kind] ?? { art: harm };
  const view = new Sprite();
  const label = word ? Texture.find(word) : null;
  if (!art) {
    if (label) view.graphics.drawTexture(label, -label.sourceWidth / 2, -label.sourceHeight / 2);
    return view;
  }
  const text = `${delta > 0 ? '+' : ''}${GameResource.getNumberText(delta)}`;
  const numbers = GameResource.NUM_LINKAGE;
  TextureUtil.drawNumWithTexture(view.graphics, art, numbers, text, 0, 0, GAP, 'center', 'middle', label);
  return view;
}
