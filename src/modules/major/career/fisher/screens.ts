/*
 * Registers the fisher's screens outside the fishing game itself: popups that a command opens, and
 * pages known by a number. Several views and mediators are shared among careers and learn from
 * FISHER or FISH_SALE that they serve the fisher. Importing the module is enough to register them.
 */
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
import { CareerLevelAwardView } from '../CareerLevelAwardView';
import { CareerLevelAwardViewMediator } from '../CareerLevelAwardViewMediator';
import { CareerLogView } from '../CareerLogView';
import { CareerLogViewMediator } from '../CareerLogViewMediator';
import { CareerPhotoView } from '../CareerPhotoView';
import { CareerPhotoViewMediator } from '../CareerPhotoViewMediator';
import { CareerSellView } from '../CareerSellView';
import { FishDetailView } from './FishDetailView';
import { FishDetailViewMediator } from './FishDetailViewMediator';
import { FisherGroundPhotoView } from './FisherGroundPhotoView';
import { FisherGroundPhotoViewMediator } from './FisherGroundPhotoViewMediator';
import { FisherGroundViewItem } from './FisherGroundViewItem';
import { FisherGroundViewMediator } from './FisherGroundViewMediator';
import { FisherInfoView } from './FisherInfoView';
import { FisherInfoViewMediator } from './FisherInfoViewMediator';
import { FisherView } from './FisherView';
import { FisherViewMediator } from './FisherViewMediator';
import { FishPopupBagView } from './FishPopupBagView';
import { FishPopupBagViewMediator } from './FishPopupBagViewMediator';
import { FISH_SALE, FishSellViewMediator } from './FishSellViewMediator';
import { FISHER } from './fisher';

// A popup names its mediator class and a function for the view apart, while a page's function
// returns a mediator already holding its view. Views are built inside functions, so loading the
// module creates none of them. A view that depends on its occasion takes it from the command, as
// the detail view does with the template; the others get by without. The ground page passes its
// picture, its motto and the row class to the common CareerGroundView.
registerScreens([
  popup(FishDetailCmd, FishDetailViewMediator, (template) => new FishDetailView(template)),
  popup(FisherCmd, FisherViewMediator, (feature) => new FisherView(feature)),
  popup(FisherGroundPhotoCmd, FisherGroundPhotoViewMediator, (ground) => new FisherGroundPhotoView(ground)),
  popup(FisherLevelAwardCmd, CareerLevelAwardViewMediator, () => new CareerLevelAwardView(FISHER)),
  popup(FishPopupBagCmd, FishPopupBagViewMediator, () => new FishPopupBagView()),
  popup(FishSellCmd, FishSellViewMediator, () => new CareerSellView(FISH_SALE)),
  page(1003060101, () => new FisherInfoViewMediator(new FisherInfoView())),
  page(
    1003060102,
    () =>
      new FisherGroundViewMediator(
        new CareerGroundView('fish_map_bg.jpg', '挑一處水邊，坐下來等', FisherGroundViewItem),
      ),
  ),
  page(1003060103, () => new CareerPhotoViewMediator(new CareerPhotoView(FISHER))),
  page(1003060104, () => new CareerLogViewMediator(new CareerLogView(FISHER))),
]);
