import { popup, registerScreens } from '@/view';
import { BankCmd } from '../commands';
import { BankView } from './BankView';
import { BankViewMediator } from './BankViewMediator';

registerScreens([popup(BankCmd, BankViewMediator, () => new BankView())]);
