import { page, popup, registerScreens } from '@/view';
import { ClanBattleRankCmd } from '../../commands';
import { forMembers } from '../../members';
import { ClanBattleEachAwardView } from './ClanBattleEachAwardView';
import { ClanBattleEachAwardViewMediator } from './ClanBattleEachAwardViewMediator';
import { ClanBattleRankInfoView } from './ClanBattleRankInfoView';
import { ClanBattleRankInfoViewMediator } from './ClanBattleRankInfoViewMediator';
import { ClanBattleRankView } from './ClanBattleRankView';
import { ClanBattleRankViewMediator } from './ClanBattleRankViewMediator';
import { ClanBattleSeasonAwardView } from './ClanBattleSeasonAwardView';
import { ClanBattleSeasonAwardViewMediator } from './ClanBattleSeasonAwardViewMediator';

registerScreens([
  forMembers(popup(ClanBattleRankCmd, ClanBattleRankViewMediator, () => new ClanBattleRankView())),
  page(700107011, () => new ClanBattleRankInfoViewMediator(new ClanBattleRankInfoView())),
  page(700107012, () => new ClanBattleEachAwardViewMediator(new ClanBattleEachAwardView())),
  page(700107013, () => new ClanBattleSeasonAwardViewMediator(new ClanBattleSeasonAwardView())),
]);
