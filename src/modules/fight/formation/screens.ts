import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import {
  ApexPreFightFormationCmd,
  ClanBattleFightFormationCmd,
  DragonPreFightFormationCmd,
  FightFormationCmd,
  SharpPlusFightFormationCmd,
  SwordTrainFightFormationCmd,
} from '../commands';
import { FightFormationViewMediator } from './FightFormationViewMediator';
import { createFormationView } from './formationViews';
import { SwordTrainFightFormationView } from './swordtrain/SwordTrainFightFormationView';
import { SwordTrainFightFormationViewMediator } from './swordtrain/SwordTrainFightFormationViewMediator';

registerScreens([
  popup(FightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(ApexPreFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(ClanBattleFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(DragonPreFightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(SharpPlusFightFormationCmd, FightFormationViewMediator, createFormationView),
  // The fight may have ended while the script was on its way.
  guarded(
    ({ context }, open) => GameData.fightData.fight === context && open(),
    popup(
      SwordTrainFightFormationCmd,
      SwordTrainFightFormationViewMediator,
      (record) => new SwordTrainFightFormationView(record),
    ),
  ),
]);
