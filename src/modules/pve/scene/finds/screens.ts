import { popup, registerScreens } from '@/view';
import { FestivalDumplingSelectCmd, PveSceneBreakStoneCmd, PveSurpriseReadCmd } from '../../commands';
import { FestivalDumplingSelectView } from './FestivalDumplingSelectView';
import { FestivalDumplingSelectViewMediator } from './FestivalDumplingSelectViewMediator';
import { PveSceneBreakStoneView } from './PveSceneBreakStoneView';
import { PveSceneBreakStoneViewMediator } from './PveSceneBreakStoneViewMediator';
import { PveSurpriseReadView } from './PveSurpriseReadView';
import { PveSurpriseReadViewMediator } from './PveSurpriseReadViewMediator';

registerScreens([
  popup(
    FestivalDumplingSelectCmd,
    FestivalDumplingSelectViewMediator,
    (pointId) => new FestivalDumplingSelectView(pointId),
  ),
  popup(PveSceneBreakStoneCmd, PveSceneBreakStoneViewMediator, (context) => new PveSceneBreakStoneView(context)),
  popup(PveSurpriseReadCmd, PveSurpriseReadViewMediator, (surprise) => new PveSurpriseReadView(surprise)),
]);
