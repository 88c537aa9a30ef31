import { ElfChangePositionCmd, ElfFormationPopupCmd, ElfReplaceCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { ElfChangePositionView } from './ElfChangePositionView';
import { ElfChangePositionViewMediator } from './ElfChangePositionViewMediator';
import { ElfFormationPopupView } from './ElfFormationPopupView';
import { ElfFormationPopupViewMediator } from './ElfFormationPopupViewMediator';
import { ElfFormationView } from './ElfFormationView';
import { ElfFormationViewMediator } from './ElfFormationViewMediator';
import { ElfReplaceView } from './ElfReplaceView';
import { ElfReplaceViewMediator } from './ElfReplaceViewMediator';

registerScreens([
  page(1900101, () => new ElfFormationViewMediator(new ElfFormationView())),
  popup(ElfFormationPopupCmd, ElfFormationPopupViewMediator, (showPath) => new ElfFormationPopupView(showPath)),
  popup(ElfChangePositionCmd, ElfChangePositionViewMediator, () => new ElfChangePositionView(true)),
  popup(ElfReplaceCmd, ElfReplaceViewMediator, (position) => new ElfReplaceView(position)),
]);
