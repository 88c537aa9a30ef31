import { GameConfig } from '@/conf/GameConfig';
import { page, popup, registerScreens } from '@/view';
import { TowerPointAwardCmd, TowerPointDailyAwardCmd, TowerPointInfoCmd, TrialPointCmd } from '../../commands';
import { TowerPointAwardView } from './TowerPointAwardView';
import { TowerPointAwardViewMediator } from './TowerPointAwardViewMediator';
import { TowerPointDailyAwardView } from './TowerPointDailyAwardView';
import { TowerPointDailyAwardViewMediator } from './TowerPointDailyAwardViewMediator';
import { TowerPointInfoView } from './TowerPointInfoView';
import { TowerPointInfoViewMediator } from './TowerPointInfoViewMediator';
import { TowerPointView } from './TowerPointView';
import { TowerPointViewMediator } from './TowerPointViewMediator';
import { TrialPointView } from './TrialPointView';
import { TrialPointViewMediator } from './TrialPointViewMediator';

registerScreens([
  popup(TrialPointCmd, TrialPointViewMediator, (feature) => new TrialPointView(feature)),
  page(1005010202, () => new TowerPointViewMediator(new TowerPointView())),
  popup(
    TowerPointInfoCmd,
    TowerPointInfoViewMediator,
    (id) => new TowerPointInfoView(GameConfig.getTowerPointTemplate(id)!),
  ),
  popup(TowerPointAwardCmd, TowerPointAwardViewMediator, () => new TowerPointAwardView()),
  popup(TowerPointDailyAwardCmd, TowerPointDailyAwardViewMediator, () => new TowerPointDailyAwardView(true)),
]);
