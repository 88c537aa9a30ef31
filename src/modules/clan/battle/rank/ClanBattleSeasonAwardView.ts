import type { ClanBattleRankTemplate } from '@/conf/clan/clan';
import { ClanBattleAwardItem, ClanBattleAwardView } from './ClanBattleAwardView';

class ClanBattleSeasonAwardViewItem extends ClanBattleAwardItem {
  protected awardsOf({ seasonItems: members, seasonExp: clan }: ClanBattleRankTemplate) {
    return { members, clan };
  }
}

/** What a place brings at the end of the season. */
export class ClanBattleSeasonAwardView extends ClanBattleAwardView {
  constructor() {
    super(ClanBattleSeasonAwardViewItem);
  }
}
