import { CdContext, CdView } from '@/component';
import { onDark, onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { STAMINA } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { STAMINA_OF_EXPLORATION } from '@/model/meta/gear/WarriorEquip';
import type { Cd } from '@/model/meta/profile/Cd';

export const staminaCounter = (): Cd => GameData.profile.getCd(CounterId.STAMINA);

/** The stamina that so many explorations take. */
export const costOf = (count: number): number => count * ConstantTemplate.getIntValue(STAMINA_OF_EXPLORATION);

/** In one colour, whether or not it can be paid. */
export const costText = (count: number): string => TextUtil.getSmallPriceText(costOf(count), STAMINA, onPaper.number);

/** Shows a counter of stamina, for a dark ground. */
export function staminaView(cd: Cd): CdView {
  const iconTex = UIUtil.getSmallItemUrl(STAMINA);
  const colors = { fontColor: onDark.text, cdFontColor: onDark.number };
  return new CdView(new CdContext({ cd, desc: '體力：', itemTemplateId: STAMINA, iconTex, ...colors }));
}
