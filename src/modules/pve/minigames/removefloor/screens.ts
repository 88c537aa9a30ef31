import { popup, registerScreens } from '@/view';
import { RemoveFloorCmd } from '../../commands';
import { RemoveFloorView } from './RemoveFloorView';
import { RemoveFloorViewMediator } from './RemoveFloorViewMediator';

registerScreens([popup(RemoveFloorCmd, RemoveFloorViewMediator, (pointId) => new RemoveFloorView(pointId))]);
