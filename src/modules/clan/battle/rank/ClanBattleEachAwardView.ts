import type { ClanBattleRankTemplate } from '@/conf/clan/clan';
import { ClanBattleAwardItem, ClanBattleAwardView } from './ClanBattleAwardView';

class ClanBattleEachAwardViewItem extends ClanBattleAwardItem {
  protected awardsOf({ awardItems: members, awardExp: clan }: ClanBattleRankTemplate) {
    return { members, clan };
  }
}

/** What a place brings after each battle. */
export class ClanBattleEachAwardView extends ClanBattleAwardView {
  constructor() {
    super(ClanBattleEachAwardViewItem);
  }
}
