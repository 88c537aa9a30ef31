import { page, registerScreens } from '@/view';
import { OpenRebateView } from './OpenRebateView';
import { OpenRebateViewMediator } from './OpenRebateViewMediator';

registerScreens([page(1010103, () => new OpenRebateViewMediator(new OpenRebateView()))]);
