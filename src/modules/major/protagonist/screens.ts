import { page, popup, registerScreens } from '@/view';
import { MajorCmd } from '../commands';
import { MajorInfoView } from './MajorInfoView';
import { MajorInfoViewMediator } from './MajorInfoViewMediator';
import { MajorView } from './MajorView';
import { MajorViewMediator } from './MajorViewMediator';

registerScreens([
  popup(MajorCmd, MajorViewMediator, (context) => new MajorView(context?.feature)),
  page(100301, () => new MajorInfoViewMediator(new MajorInfoView())),
]);
