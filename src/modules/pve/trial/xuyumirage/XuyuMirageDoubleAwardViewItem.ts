import { type Claim, ClaimRow } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { XuyuMirageDoubleAward } from '@/model/meta/trial/XuyuMirageDoubleAward';
import { GameResource } from '@/utils/GameResource';

/** Raises "RECEIVE_AWARD" with its award. */
export class XuyuMirageDoubleAwardViewItem extends ClaimRow<XuyuMirageDoubleAward> {
  protected override readonly events = { claim: 'RECEIVE_AWARD' };

  constructor() {
    super({ text: 'beside', textWidth: 130 });
  }

  protected describe(award: XuyuMirageDoubleAward): Claim {
    const grade = GameResource.fill('第<#g>{0}<#n>重', award.getPointTemplate()?.grade ?? 0);
    const texts = award.isPointAward() ? { text: grade } : { text: '進度寶箱', note: grade };
    return { ...texts, awards: award.awards, ...stateOf(award) };
  }
}

function stateOf({ isReceive, available }: XuyuMirageDoubleAward): Pick<Claim, 'state' | 'label'> {
  if (!GameData.xuyuMirageData.buyDoubleAward) return { state: 'unreached', label: '未購買' };
  if (isReceive) return { state: 'received' };
  return available ? { state: 'due' } : { state: 'unreached', label: '未通關' };
}
