import { Updater } from './Updater';

/** The avatar frames that the player owns. */
export class AvatarBoxData extends Updater {
  avatarBoxMap: Record<number, any> = {};
}
