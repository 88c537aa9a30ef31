import { page, popup, registerScreens } from '@/view';
import { TrialCmd } from '../commands';
import { TrialExperienceView } from './TrialExperienceView';
import { TrialExperienceViewMediator } from './TrialExperienceViewMediator';
import { TrialView } from './TrialView';
import { TrialViewMediator } from './TrialViewMediator';

registerScreens([
  popup(TrialCmd, TrialViewMediator, (feature) => new TrialView(feature)),
  page(100501, () => new TrialExperienceViewMediator(new TrialExperienceView())),
]);
