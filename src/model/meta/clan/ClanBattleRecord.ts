import type { ClanBattlePointTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** A fight for a point. */
export class ClanBattleRecord extends Updater {
  /** That of the fight. */
  id = 0;
  templateId = 0;
  time = 0;
  /** 0: the attack has failed. */
  star = 0;
  attackAvatar = 0;
  attackClan = 0;
  attackLevel = 0;
  attackName = '';
  attackFc = 0;
  defendAvatar = 0;
  defendClan = 0;
  defendLevel = 0;
  defendName = '';
  defendFc = 0;

  getTemplate(): ClanBattlePointTemplate | null {
    return GameConfig.getClanBattlePointTemplate(this.templateId);
  }
}
