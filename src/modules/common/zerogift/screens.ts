import { popup, registerScreens } from '@/view';
import { ZeroGiftCmd } from '../commands';
import { ZeroGiftView } from './ZeroGiftView';
import { ZeroGiftViewMediator } from './ZeroGiftViewMediator';

registerScreens([popup(ZeroGiftCmd, ZeroGiftViewMediator, () => new ZeroGiftView(true))]);
