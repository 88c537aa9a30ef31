import { page, popup, registerScreens } from '@/view';
import {
  FishDetailCmd,
  FisherCmd,
  FisherGroundPhotoCmd,
  FisherLevelAwardCmd,
  FishPopupBagCmd,
  FishSellCmd,
} from '../../commands';
import { CareerGroundView } from '../CareerGroundView';
import { CareerLevelAwardMediator } from '../CareerLevelAwardMediator';
import { CareerLevelAwardView } from '../CareerLevelAwardView';
import { CareerLogMediator } from '../CareerLogMediator';
import { CareerLogView } from '../CareerLogView';
import { CareerPhotoMediator } from '../CareerPhotoMediator';
import { CareerPhotoView } from '../CareerPhotoView';
import { CareerSellView } from '../CareerSellView';
import { FishDetailMediator } from './FishDetailMediator';
import { FishDetailView } from './FishDetailView';
import { FisherGroundPhotoMediator } from './FisherGroundPhotoMediator';
import { FisherGroundPhotoView } from './FisherGroundPhotoView';
import { FisherGroundViewItem } from './FisherGroundViewItem';
import { FisherGroundViewMediator } from './FisherGroundViewMediator';
import { FisherInfoView } from './FisherInfoView';
import { FisherInfoViewMediator } from './FisherInfoViewMediator';
import { FisherView } from './FisherView';
import { FisherViewMediator } from './FisherViewMediator';
import { FishPopupBagMediator } from './FishPopupBagMediator';
import { FishPopupBagView } from './FishPopupBagView';
import { FISH_SALE, FishSellMediator } from './FishSellMediator';
import { FISHER } from './fisher';

registerScreens([
  popup(FishDetailCmd, FishDetailMediator, (template) => new FishDetailView(template)),
  popup(FisherCmd, FisherViewMediator, (feature) => new FisherView(feature)),
  popup(FisherGroundPhotoCmd, FisherGroundPhotoMediator, (ground) => new FisherGroundPhotoView(ground)),
  popup(FisherLevelAwardCmd, CareerLevelAwardMediator, () => new CareerLevelAwardView(FISHER)),
  popup(FishPopupBagCmd, FishPopupBagMediator, () => new FishPopupBagView()),
  popup(FishSellCmd, FishSellMediator, () => new CareerSellView(FISH_SALE)),
  page(1003060101, () => new FisherInfoViewMediator(new FisherInfoView())),
  page(
    1003060102,
    () =>
      new FisherGroundViewMediator(
        new CareerGroundView('fish_map_bg.jpg', '挑一處水邊，坐下來等', FisherGroundViewItem),
      ),
  ),
  page(1003060103, () => new CareerPhotoMediator(new CareerPhotoView(FISHER))),
  page(1003060104, () => new CareerLogMediator(new CareerLogView(FISHER))),
]);
