import { type Claim, ClaimRow } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import type { FavorLevelTemplate } from '@/conf/favor/favor';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';

const FULL_NAMES = 8;

/** A level of a partner's favour, as the list of his awards shows it. */
export interface FavorLevel {
  favorNpc: FavorNpc;
  template: FavorLevelTemplate;
}

/** What a level brings. Its button raises "RECEIVE" with the level. */
export class FavorLevelAwardViewItem extends ClaimRow<FavorLevel> {
  protected override readonly events = { claim: 'RECEIVE' };

  constructor() {
    super({ steps: true, note: true });
  }

  protected describe({ favorNpc: npc, template }: FavorLevel): Claim {
    const { level, name, awardList, creditExp } = template;
    const state = npc.canReceive(level) ? 'due' : npc.receiveds.includes(level) ? 'received' : 'unreached';
    const gains = PropertyConstants.pick(template, PropertyConstants.SECONDARR_PROP_LV_LIST);
    const lines = PropertyConstants.getValueDescList(gains, Object.keys(gains), FULL_NAMES, '+', onPaper.good);
    const credit = creditExp
      ? [`${GameData.creditData.item.getTemplate().name}<${onPaper.good}>+${creditExp}<#n>`]
      : [];
    return {
      state,
      awards: awardList,
      step: { value: level, unit: '級' },
      text: name,
      note: [...lines, ...credit].join('　'),
      ...(!awardList.length && state === 'due' && { label: '啟動' }),
      ...(!awardList.length && state === 'received' && { label: '已啟動' }),
    };
  }
}
