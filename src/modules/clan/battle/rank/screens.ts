import { PlainMediator, page, popup, registerScreens } from '@/view';
import { ClanBattleRankCmd } from '../../commands';
import { forMembers } from '../../members';
import { ClanBattleEachAwardView } from './ClanBattleEachAwardView';

import { ClanBattleRankInfoView } from './ClanBattleRankInfoView';

import { ClanBattleRankView } from './ClanBattleRankView';
import { ClanBattleRankViewMediator } from './ClanBattleRankViewMediator';
import { ClanBattleSeasonAwardView } from './ClanBattleSeasonAwardView';

registerScreens([
  forMembers(popup(ClanBattleRankCmd, ClanBattleRankViewMediator, () => new ClanBattleRankView())),
  page(700107011, () => new PlainMediator(new ClanBattleRankInfoView())),
  page(700107012, () => new PlainMediator(new ClanBattleEachAwardView())),
  page(700107013, () => new PlainMediator(new ClanBattleSeasonAwardView())),
]);
