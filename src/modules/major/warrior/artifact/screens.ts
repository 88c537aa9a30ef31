import type { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { page, popup, registerScreens } from '@/view';
import {
  ArtifactActivateCmd,
  ArtifactChildCmd,
  ArtifactReplaceCmd,
  DemonBossAwardCmd,
  DemonDetailCmd,
} from '../../commands';
import { ArtifactActivateView } from './ArtifactActivateView';
import { ArtifactActivateViewMediator } from './ArtifactActivateViewMediator';
import { ArtifactBagView } from './ArtifactBagView';
import { ArtifactBagViewMediator } from './ArtifactBagViewMediator';
import { ArtifactChildView } from './ArtifactChildView';
import { ArtifactChildViewMediator } from './ArtifactChildViewMediator';
import { ArtifactHandbookView } from './ArtifactHandbookView';
import { ArtifactHandbookViewMediator } from './ArtifactHandbookViewMediator';
import { ArtifactReplaceView } from './ArtifactReplaceView';
import { ArtifactReplaceViewMediator } from './ArtifactReplaceViewMediator';
import { ArtifactResolveView } from './ArtifactResolveView';
import { ArtifactResolveViewMediator } from './ArtifactResolveViewMediator';
import { ArtifactView } from './ArtifactView';
import { ArtifactViewMediator } from './ArtifactViewMediator';
import { DemonBossAwardView } from './DemonBossAwardView';
import { DemonBossAwardViewMediator } from './DemonBossAwardViewMediator';
import { DemonDetailView } from './DemonDetailView';
import { DemonDetailViewMediator } from './DemonDetailViewMediator';
import { DemonView } from './DemonView';
import { DemonViewMediator } from './DemonViewMediator';

registerScreens([
  popup(ArtifactChildCmd, ArtifactChildViewMediator, (context) => new ArtifactChildView(context)),
  popup(ArtifactReplaceCmd, ArtifactReplaceViewMediator, (category) => new ArtifactReplaceView(category)),
  popup(ArtifactActivateCmd, ArtifactActivateViewMediator, (step) => new ArtifactActivateView(step)),
  popup(DemonDetailCmd, DemonDetailViewMediator, (boss) => new DemonDetailView(boss)),
  popup(DemonBossAwardCmd, DemonBossAwardViewMediator, (boss) => new DemonBossAwardView(boss)),
  page(10030501, () => new ArtifactResolveViewMediator(new ArtifactResolveView())),
  page(10030502, () => new ArtifactBagViewMediator(new ArtifactBagView())),
  page(10030503, ({ suit }: ArtifactContext) => new ArtifactHandbookViewMediator(new ArtifactHandbookView(suit))),
  page(10030504, (context: ArtifactContext) => new DemonViewMediator(new DemonView(context))),
  page(10030505, () => new ArtifactViewMediator(new ArtifactView())),
]);
