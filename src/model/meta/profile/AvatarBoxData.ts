import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { AvatarBox } from './AvatarBox';

/** All frames of portraits, also those that the player doesn't own. */
export class AvatarBoxData extends Updater {
  avatarBoxMap: Record<number, AvatarBox> = {};

  getAvatarBox(templateId: number): AvatarBox | null {
    if (!GameConfig.getAvatarBoxTemplate(templateId)) return null;
    return (this.avatarBoxMap[templateId] ??= new AvatarBox(templateId));
  }

  /** The default frame stands in for one that this version doesn't know. */
  getKnownId(templateId: number): number {
    if (GameConfig.getAvatarBoxTemplate(templateId)) return templateId;
    return GameConfig.getItemTemplate(AvatarBox.DEFAULT_CARD)?.target ?? templateId;
  }

  getShowAvatarBoxList(): AvatarBox[] {
    return GameConfig.getSheetList('avatarBox', 'id').map(({ id }) => this.getAvatarBox(id)!);
  }
}
