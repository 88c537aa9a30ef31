import { popup, registerScreens } from '@/view';
import { DecorateChangeCmd, GiftCodeCmd, RenameCmd, SettingCmd } from '../commands';
import { DecorateChangeView } from './DecorateChangeView';
import { DecorateChangeViewMediator } from './DecorateChangeViewMediator';
import { GiftCodeView } from './GiftCodeView';
import { GiftCodeViewMediator } from './GiftCodeViewMediator';
import { RenameView } from './RenameView';
import { RenameViewMediator } from './RenameViewMediator';
import { SettingView } from './SettingView';
import { SettingViewMediator } from './SettingViewMediator';

registerScreens([
  popup(DecorateChangeCmd, DecorateChangeViewMediator, () => new DecorateChangeView(true)),
  popup(GiftCodeCmd, GiftCodeViewMediator, () => new GiftCodeView(true)),
  popup(RenameCmd, RenameViewMediator, () => new RenameView()),
  popup(SettingCmd, SettingViewMediator, () => new SettingView(true)),
]);
