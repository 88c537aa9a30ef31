import { popup, registerScreens } from '@/view';
import { QuestsLastMajorCmd } from '../commands';
import { QuestsLastMajorView } from './QuestsLastMajorView';
import { QuestsLastMajorViewMediator } from './QuestsLastMajorViewMediator';

registerScreens([popup(QuestsLastMajorCmd, QuestsLastMajorViewMediator, () => new QuestsLastMajorView(true))]);
