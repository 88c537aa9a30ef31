import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { RelationService } from '@/model/service/common/social/RelationService';
import { guarded, popup, registerScreens } from '@/view';
import { ProfilePreviewCmd } from '../commands';
import { ProfilePreviewView } from './ProfilePreviewView';
import { ProfilePreviewViewMediator } from './ProfilePreviewViewMediator';

registerScreens([
  guarded(
    fetchFirst,
    popup(ProfilePreviewCmd, ProfilePreviewViewMediator, () => new ProfilePreviewView(true)),
  ),
]);

/** Another player's card has to come from the server first. */
function fetchFirst({ context }: ProfilePreviewCmd, open: () => void): void {
  if (typeof context !== 'number' || [0, GameData.profile.id].includes(context)) open();
  else Facade.getService(RelationService).getProfilePreview(context);
}
