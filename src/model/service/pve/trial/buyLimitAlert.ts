import { GameConfig } from '@/conf/GameConfig';
import { PrivilegeCardTemplate } from '@/conf/shop/PrivilegeCardTemplate';
import { AlertContext, AlertVipPrivilegeView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Cd } from '@/model/meta/profile/Cd';
import { Card } from '@/model/meta/shop/Card';
import { GameResource } from '@/utils/GameResource';

const CARD_GAINS: [kind: number, pattern: string][] = [
  [PrivilegeCardTemplate.KIND_FREE, '免費次數<#o>+{0}<#n>'],
  [PrivilegeCardTemplate.KIND_BUY, '購買次數<#o>+{0}<#n>'],
];

/** Says that no more uses of a counter can be bought today, and what would raise the limit. */
export function alertBuyLimit(cd: Cd): void {
  const centred = (text: string, contentFontSize: number) =>
    Object.assign(new AlertContext(text, null, null, 'center'), { contentFontSize });
  const hints = GameUtil.shTextOn() ? [] : [vipHint(cd), cardHint(cd)].filter(Boolean);
  AlertVipPrivilegeView.alert(centred('<#c>(今日已達購買上限)<#n>', 26), centred(hints.join('<br>'), 22));
}

function vipHint(cd: Cd): string {
  const vip = cd.getVipLimitTemplate();
  if (!vip) return '';
  return GameResource.fill('啟動<rt:path,vipPower>{0}</rt>購買次數<#o>+{1}<#n>', vip.name, cd.getVipLimitGain());
}

/** Only what the card adds to this counter: for most it does nothing. */
function cardHint({ templateId }: Cd): string {
  const card = GameData.cardData.isActivate(Card.PRIVILEGE) ? null : GameConfig.getCardTypeTemplate(Card.PRIVILEGE);
  const gains = CARD_GAINS.flatMap(([kind, pattern]) => {
    const gain = PrivilegeCardTemplate.getPrivilegeCardTemplate(templateId, kind);
    return gain ? GameResource.fill(pattern, gain.value) : [];
  });
  if (!card || !gains.length) return '';
  return GameResource.fill('啟動<rt:path,privilegeCard>{0}</rt>{1}', card.name, gains.join('，'));
}
