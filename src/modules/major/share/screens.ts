import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { guarded, page, popup, registerScreens } from '@/view';
import { ShareCmd, ShareFirstCmd, ShareNodeCmd } from '../commands';
import { ShareAwardView } from './ShareAwardView';
import { ShareAwardViewMediator } from './ShareAwardViewMediator';
import { ShareBoxView, ShareWeekView } from './ShareBoxView';
import { ShareBoxViewMediator, ShareWeekViewMediator } from './ShareBoxViewMediator';
import { ShareFirstView } from './ShareFirstView';
import { ShareFirstViewMediator } from './ShareFirstViewMediator';
import { ShareNodeView } from './ShareNodeView';
import { ShareNodeViewMediator } from './ShareNodeViewMediator';
import { ShareView } from './ShareView';
import { ShareViewMediator } from './ShareViewMediator';

registerScreens([
  popup(ShareCmd, ShareViewMediator, (feature) => new ShareView(feature)),
  guarded(
    afterDrama,
    popup(ShareFirstCmd, ShareFirstViewMediator, () => new ShareFirstView()),
  ),
  popup(ShareNodeCmd, ShareNodeViewMediator, (node) => new ShareNodeView(node)),
  page(502001, () => new ShareBoxViewMediator(new ShareBoxView())),
  page(502002, () => new ShareAwardViewMediator(new ShareAwardView())),
  page(502004, () => new ShareWeekViewMediator(new ShareWeekView())),
]);

/** It is offered at the end of a quest, where the story may go on with a drama. */
function afterDrama(_: ShareFirstCmd, open: () => void): void {
  if (!GameData.dramaData.drama) {
    open();
    return;
  }
  const wait = {};
  const end = () => Facade.removeAllNotify(wait);
  Facade.addNotify('LOGOUT', wait, end);
  Facade.addNotify('DRAMA_FINISHED', wait, () => {
    end();
    open();
  });
}
