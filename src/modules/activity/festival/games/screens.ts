/*
 * Registers the screens of two festival games: a page for each, and for each a ranking popup with
 * a list page and an award page. The views are built inside factories, so none is constructed
 * while this module loads. One rank object goes to the popup and to both ranking pages of a game,
 * so the three describe the same ranking.
 */
import { PlainMediator, page, popup, registerScreens } from '@/view';
import { FestivalAirWarRankCmd, FestivalRemoveFloorRankCmd } from '../../commands';
import { FestivalAirWarView } from './FestivalAirWarView';
import { FestivalAirWarViewMediator } from './FestivalAirWarViewMediator';
import { FestivalGameRankView } from './FestivalGameRankView';
import { FestivalGameRankViewMediator } from './FestivalGameRankViewMediator';
import { FestivalRemoveFloorInfoView } from './FestivalRemoveFloorInfoView';
import { FestivalRemoveFloorInfoViewMediator } from './FestivalRemoveFloorInfoViewMediator';
import { GameRankAwardView, GameRankListView } from './GameRankPages';
import { airWarRank, removeFloorRank } from './gameRanks';

// The ranking pages extend the number of their game's page: 501811 leads to 501811011 for the list
// and 501811012 for the awards.
registerScreens([
  page(501811, () => new FestivalAirWarViewMediator(new FestivalAirWarView())),
  page(501807, () => new FestivalRemoveFloorInfoViewMediator(new FestivalRemoveFloorInfoView())),
  popup(FestivalAirWarRankCmd, FestivalGameRankViewMediator, () => new FestivalGameRankView(airWarRank)),
  page(501811011, () => new PlainMediator(new GameRankListView(airWarRank))),
  page(501811012, () => new PlainMediator(new GameRankAwardView(airWarRank))),
  popup(FestivalRemoveFloorRankCmd, FestivalGameRankViewMediator, () => new FestivalGameRankView(removeFloorRank)),
  page(501807011, () => new PlainMediator(new GameRankListView(removeFloorRank))),
  page(501807012, () => new PlainMediator(new GameRankAwardView(removeFloorRank))),
]);
