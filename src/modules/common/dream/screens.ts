/*
 * Registers the popups of the dreams, each as a command, its mediator and a function that builds
 * the view from the command's context. Nothing is exported: the work happens on import, so the
 * module has to be loaded before one of these commands is started.
 */
import { popup, registerScreens } from '@/view';
import {
  DreamFinishAlertCmd,
  DreamInfoLetterCmd,
  DreamInfoPreviewCmd,
  DreamInfoPreviewInfoCmd,
  QuestsDreamInfoAwardCmd,
  QuestsDreamInfoCmd,
  QuestsDreamInfoListCmd,
  QuestsDreamInfoPanelCmd,
} from '../commands';
import { DreamFinishAlertView } from './DreamFinishAlertView';
import { DreamFinishAlertViewMediator } from './DreamFinishAlertViewMediator';
import { DreamInfoLetterView } from './DreamInfoLetterView';
import { DreamInfoLetterViewMediator } from './DreamInfoLetterViewMediator';
import { DreamInfoPreviewInfoView } from './DreamInfoPreviewInfoView';
import { DreamInfoPreviewInfoViewMediator } from './DreamInfoPreviewInfoViewMediator';
import { DreamInfoPreviewView } from './DreamInfoPreviewView';
import { DreamInfoPreviewViewMediator } from './DreamInfoPreviewViewMediator';
import { QuestsDreamInfoAwardView } from './QuestsDreamInfoAwardView';
import { QuestsDreamInfoAwardViewMediator } from './QuestsDreamInfoAwardViewMediator';
import { QuestsDreamInfoListView } from './QuestsDreamInfoListView';
import { QuestsDreamInfoListViewMediator } from './QuestsDreamInfoListViewMediator';
import { QuestsDreamInfoPanelView } from './QuestsDreamInfoPanelView';
import { QuestsDreamInfoPanelViewMediator } from './QuestsDreamInfoPanelViewMediator';
import { QuestsDreamInfoView } from './QuestsDreamInfoView';
import { QuestsDreamInfoViewMediator } from './QuestsDreamInfoViewMediator';

// The views are built by functions, so each is made only when needed and with the context of that
// start. The panel's view gets just the templateId out of its DreamContext, while the mediator
// reads the subType itself. The dream list takes no argument at all, since its mediator handles
// the context. The other ids come straight from the start calls: a stage id for the list of a
// stage, a dream id for the awards.
registerScreens([
  popup(QuestsDreamInfoCmd, QuestsDreamInfoViewMediator, () => new QuestsDreamInfoView()),
  popup(
    QuestsDreamInfoPanelCmd,
    QuestsDreamInfoPanelViewMediator,
    ({ templateId }) => new QuestsDreamInfoPanelView(templateId),
  ),
  popup(QuestsDreamInfoListCmd, QuestsDreamInfoListViewMediator, (stageId) => new QuestsDreamInfoListView(stageId)),
  popup(QuestsDreamInfoAwardCmd, QuestsDreamInfoAwardViewMediator, (dreamId) => new QuestsDreamInfoAwardView(dreamId)),
  popup(DreamFinishAlertCmd, DreamFinishAlertViewMediator, (context) => new DreamFinishAlertView(context)),
  popup(DreamInfoLetterCmd, DreamInfoLetterViewMediator, (dreamId) => new DreamInfoLetterView(dreamId)),
  popup(DreamInfoPreviewCmd, DreamInfoPreviewViewMediator, () => new DreamInfoPreviewView(true)),
  popup(DreamInfoPreviewInfoCmd, DreamInfoPreviewInfoViewMediator, (preview) => new DreamInfoPreviewInfoView(preview)),
]);
