import { page, popup, registerScreens } from '@/view';
import { FestivalSupplementSendCmd } from '../../commands';
import { FestivalSupplementSendView } from './FestivalSupplementSendView';
import { FestivalSupplementSendViewMediator } from './FestivalSupplementSendViewMediator';
import { FestivalSupplementView } from './FestivalSupplementView';
import { FestivalSupplementViewMediator } from './FestivalSupplementViewMediator';

registerScreens([
  page(501809, () => new FestivalSupplementViewMediator(new FestivalSupplementView())),
  popup(FestivalSupplementSendCmd, FestivalSupplementSendViewMediator, (id) => new FestivalSupplementSendView(id)),
]);
