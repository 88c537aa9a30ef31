import { Updater } from './Updater';

/** The avatars that the player owns. */
export class AvatarData extends Updater {
  avatarMap: Record<number, any> = {};
}
