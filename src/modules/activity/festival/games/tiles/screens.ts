/*
 * Ties FestivalRemoveFloorCmd to the tile game; its data is read when the view is built, and
 * `removeFloor` must be set by then.
 */
import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { FestivalRemoveFloorCmd } from '../../../commands';
import { FestivalRemoveFloorView } from './FestivalRemoveFloorView';
import { FestivalRemoveFloorViewMediator } from './FestivalRemoveFloorViewMediator';

registerScreens([
  popup(
    FestivalRemoveFloorCmd,
    FestivalRemoveFloorViewMediator,
    () => new FestivalRemoveFloorView(GameData.festivalData.games.removeFloor!),
  ),
]);
