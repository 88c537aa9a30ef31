import { GameData } from '@/model/meta/GameData';
import { page, popup, registerScreens } from '@/view';
import { HunterCmd, HunterGroundInfoCmd, HunterLevelAwardCmd, HuntPreyDetailCmd } from '../../commands';
import { CareerFrameViewMediator } from '../CareerFrameViewMediator';
import { CareerGroundView } from '../CareerGroundView';
import { CareerLevelAwardView } from '../CareerLevelAwardView';
import { CareerLevelAwardViewMediator } from '../CareerLevelAwardViewMediator';
import { CareerLogView } from '../CareerLogView';
import { CareerLogViewMediator } from '../CareerLogViewMediator';
import { CareerPhotoView } from '../CareerPhotoView';
import { CareerPhotoViewMediator } from '../CareerPhotoViewMediator';
import { HunterGroundInfoView } from './HunterGroundInfoView';
import { HunterGroundInfoViewMediator } from './HunterGroundInfoViewMediator';
import { HunterGroundViewItem } from './HunterGroundViewItem';
import { HunterGroundViewMediator } from './HunterGroundViewMediator';
import { HunterInfoView } from './HunterInfoView';
import { HunterInfoViewMediator } from './HunterInfoViewMediator';
import { HunterView } from './HunterView';
import { HuntPreyDetailView } from './HuntPreyDetailView';
import { HuntPreyDetailViewMediator } from './HuntPreyDetailViewMediator';
import { HUNTER } from './hunter';

const GROUNDS = 1003060202;

registerScreens([
  popup(
    HunterCmd,
    CareerFrameViewMediator<HunterView, HunterCmd>,
    (feature) => new HunterView(feature ?? GameData.featureData.getFeature(GROUNDS)),
  ),
  popup(HunterGroundInfoCmd, HunterGroundInfoViewMediator, (groundId) => new HunterGroundInfoView(groundId)),
  popup(HunterLevelAwardCmd, CareerLevelAwardViewMediator, () => new CareerLevelAwardView(HUNTER)),
  popup(HuntPreyDetailCmd, HuntPreyDetailViewMediator, (prey) => new HuntPreyDetailView(prey)),
  page(1003060201, () => new HunterInfoViewMediator(new HunterInfoView())),
  page(
    GROUNDS,
    () =>
      new HunterGroundViewMediator(new CareerGroundView('hunt_map_bg.jpg', '順著爪印走，別出聲', HunterGroundViewItem)),
  ),
  page(1003060203, () => new CareerPhotoViewMediator(new CareerPhotoView(HUNTER))),
  page(1003060204, () => new CareerLogViewMediator(new CareerLogView(HUNTER))),
]);
