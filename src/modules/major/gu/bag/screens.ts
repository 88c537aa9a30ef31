import { page, registerScreens } from '@/view';
import { GuBagView } from './GuBagView';
import { GuBagViewMediator } from './GuBagViewMediator';

registerScreens([page(10021704, () => new GuBagViewMediator(new GuBagView()))]);
