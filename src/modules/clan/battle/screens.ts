import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import { byHand, popup, registerScreens } from '@/view';
import {
  ClanBattleCityCmd,
  ClanBattleCmd,
  ClanBattleHornCmd,
  ClanBattleHornEditCmd,
  ClanBattleInfoCmd,
  ClanBattlePointCmd,
  ClanBattlePreCmd,
} from '../commands';
import { HornEditView } from '../HornEditView';
import { forMembers } from '../members';
import { ClanBattleCityView } from './ClanBattleCityView';
import { ClanBattleCityViewMediator } from './ClanBattleCityViewMediator';
import { ClanBattleHornEditViewMediator } from './ClanBattleHornEditViewMediator';
import { ClanBattleHornView } from './ClanBattleHornView';
import { ClanBattleHornViewMediator } from './ClanBattleHornViewMediator';
import { ClanBattleInfoView } from './ClanBattleInfoView';
import { ClanBattleInfoViewMediator } from './ClanBattleInfoViewMediator';
import { ClanBattlePointView } from './ClanBattlePointView';
import { ClanBattlePointViewMediator } from './ClanBattlePointViewMediator';
import { ClanBattlePreView } from './ClanBattlePreView';
import { ClanBattlePreViewMediator } from './ClanBattlePreViewMediator';
import { planOf } from './planOf';

const battle = () => GameData.clanData.clanBattleInfo!;

registerScreens([
  byHand(ClanBattleCmd, () => Facade.getService(ClanBattleService).openBattle()),
  forMembers(popup(ClanBattlePreCmd, ClanBattlePreViewMediator, (context) => new ClanBattlePreView(context))),
  forMembers(popup(ClanBattleInfoCmd, ClanBattleInfoViewMediator, () => new ClanBattleInfoView(battle()))),
  popup(ClanBattleCityCmd, ClanBattleCityViewMediator, (city) => new ClanBattleCityView(city)),
  popup(ClanBattlePointCmd, ClanBattlePointViewMediator, (point) => new ClanBattlePointView(point)),
  popup(ClanBattleHornCmd, ClanBattleHornViewMediator, () => new ClanBattleHornView()),
  popup(
    ClanBattleHornEditCmd,
    ClanBattleHornEditViewMediator,
    () => new HornEditView(planOf(GameData.clanData.clanBattleInfo), '盟戰計畫'),
  ),
]);
