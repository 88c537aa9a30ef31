import { type Claim, ClaimRow } from '@/component';
import type { FavorLevelTemplate } from '@/conf/favor/favor';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';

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
    const gains = PropertyConstants.getValueDescList(
      PropertyConstants.pick(template, PropertyConstants.SECONDARR_PROP_LV_LIST),
      Object.keys(PropertyConstants.pick(template, PropertyConstants.SECONDARR_PROP_LV_LIST)),
      8,
      '+',
      '#147514',
    );
    const credit = creditExp ? [`${GameData.creditData.item.getTemplate().name}<#147514>+${creditExp}<#n>`] : [];
    return {
      state,
      awards: awardList,
      step: { value: level, unit: '級' },
      text: name,
      note: [...gains, ...credit].join('　'),
      ...(!awardList.length && state === 'due' && { label: '啟動' }),
      ...(!awardList.length && state === 'received' && { label: '已啟動' }),
    };
  }
}
