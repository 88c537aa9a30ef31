import type { ShareNodeTemplate } from '@/conf/favor/favor';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** A moment of the story whose picture the player can share. */
export class ShareNode extends Updater {
  /** The player has come to it. */
  actived = false;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): ShareNodeTemplate {
    return GameConfig.getShareNodeTemplate(this.templateId)!;
  }

  getMajorQuest(): number {
    return this.getTemplate().majorQuest;
  }

  isReceived(): boolean {
    return GameData.profile.simpleData.shareNodeReceiveds.includes(this.templateId);
  }
}
