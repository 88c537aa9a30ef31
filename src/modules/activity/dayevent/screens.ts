import { page, popup, registerScreens } from '@/view';
import { SevenDaysCmd } from '../commands';
import { FiveDaysView } from './FiveDaysView';
import { FiveDaysViewMediator } from './FiveDaysViewMediator';
import { SevenDaysView } from './SevenDaysView';
import { SevenDaysViewMediator } from './SevenDaysViewMediator';

registerScreens([
  popup(SevenDaysCmd, SevenDaysViewMediator, () => new SevenDaysView()),
  page(502404, () => new FiveDaysViewMediator(new FiveDaysView())),
]);
