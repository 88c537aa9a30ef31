/*
 * Makes an Avatar for a template id at the first request and keeps it in a map for later ones.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { Avatar } from './Avatar';

/** All avatars, also those that the player doesn't own. */
export class AvatarData extends Updater {
  avatarMap: Record<number, Avatar> = {};

  getAvatar(templateId: number): Avatar | null {
    if (!GameConfig.getAvatarTemplate(templateId)) return null;
    return (this.avatarMap[templateId] ??= new Avatar(templateId));
  }

  getAvatarList(): Avatar[] {
    // The `!` relies on each listed id having a template.
    return GameConfig.getSheetList('avatar', 'id').map(({ id }) => this.getAvatar(id)!);
  }
}
