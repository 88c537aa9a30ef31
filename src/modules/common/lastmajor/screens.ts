import { PlainMediator, popup, registerScreens } from '@/view';
import { QuestsLastMajorCmd } from '../commands';
import { QuestsLastMajorView } from './QuestsLastMajorView';

registerScreens([popup(QuestsLastMajorCmd, PlainMediator, () => new QuestsLastMajorView(true))]);
