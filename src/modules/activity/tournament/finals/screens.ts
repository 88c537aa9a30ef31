import { guarded, popup, registerScreens } from '@/view';
import { FinalsInspireCmd, FinalsMatchCmd, FinalsWaitCmd, MyFinalsCmd } from '../../commands';
import { FinalsInspireView } from './FinalsInspireView';
import { FinalsInspireViewMediator } from './FinalsInspireViewMediator';
import { FinalsMatchView } from './FinalsMatchView';
import { FinalsMatchViewMediator } from './FinalsMatchViewMediator';
import { FinalsWaitView } from './FinalsWaitView';
import { FinalsWaitViewMediator } from './FinalsWaitViewMediator';
import { MyFinalsView } from './MyFinalsView';
import { MyFinalsViewMediator } from './MyFinalsViewMediator';
import { serviceOf } from './serviceOf';

registerScreens([
  popup(FinalsInspireCmd, FinalsInspireViewMediator, (context) => new FinalsInspireView(serviceOf(context).data)),
  popup(
    FinalsMatchCmd,
    FinalsMatchViewMediator,
    (context) => new FinalsMatchView(serviceOf(context).data, context.match),
  ),
  // While it loads, a lost line or the match's end may take the match away.
  guarded(
    ({ context }, open) => serviceOf(context).data.finalsRound && open(),
    popup(FinalsWaitCmd, FinalsWaitViewMediator, (context) => {
      const { data } = serviceOf(context);
      return new FinalsWaitView(context.activityId, data, data.finalsRound!);
    }),
  ),
  popup(MyFinalsCmd, MyFinalsViewMediator, (context) => new MyFinalsView(serviceOf(context).data)),
]);
