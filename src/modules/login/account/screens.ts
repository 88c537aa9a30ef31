import { registerScreens, scene } from '@/view';
import { LoginCmd } from '../commands';
import { LoginView } from './LoginView';
import { LoginViewMediator } from './LoginViewMediator';

registerScreens([scene(LoginCmd, LoginViewMediator, () => new LoginView())]);
