import { page, registerScreens } from '@/view';
import { FestivalMerchantView } from './FestivalMerchantView';
import { FestivalMerchantViewMediator } from './FestivalMerchantViewMediator';

registerScreens([page(501816, () => new FestivalMerchantViewMediator(new FestivalMerchantView()))]);
