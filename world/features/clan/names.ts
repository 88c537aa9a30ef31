import { clansOf } from '../../game/clans';
import type { Player } from '../../game/Player';
import { row } from '../../sheets';
import { isSoundName } from '../account/names';

export function checkName(player: Player, name: string) {
  if (!isSoundName(name)) player.refuse('名稱不合規！');
  if (clansOf(player.world).list.some((clan) => clan.name === name)) player.refuse('仙盟名稱已存在');
}

export function checkBadge(player: Player, badgeId: number) {
  if (!row('clanBadge', badgeId)) player.refuse('徽章不存在');
}
