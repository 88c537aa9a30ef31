import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { AreaArenaCmd, AreaArenaSeasonCmd } from '../../../commands';
import { AreaArenaSeasonView } from './AreaArenaSeasonView';
import { AreaArenaSeasonViewMediator } from './AreaArenaSeasonViewMediator';
import { AreaArenaView } from './AreaArenaView';
import { AreaArenaViewMediator } from './AreaArenaViewMediator';

registerScreens([
  guarded(
    (_, open) => {
      if (GameData.areaActivityData.getAreaActivity(AreaActivityId.AREA_ARENA)?.isRunning()) open();
      else TipsView.showAlert('活動未開啟');
    },
    popup(AreaArenaCmd, AreaArenaViewMediator, () => new AreaArenaView()),
  ),
  popup(AreaArenaSeasonCmd, AreaArenaSeasonViewMediator, () => new AreaArenaSeasonView()),
]);
