import type { ClanBattleRecord } from '@/model/meta/clan/ClanBattleRecord';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type { BattleHead } from './ClanBattleHeadView';

/** How many stars an attack has won, of those of a whole victory. */
export function resultOf(star: number, starNum: number): string {
  if (star <= 0) return '進攻失敗';
  return star < starNum ? '進攻小勝' : '進攻全勝';
}

export const timeOf = ({ time }: ClanBattleRecord): string => GameResource.getFormatBeforeTime(DateUtil.now() - time);

type Colors = Pick<BattleHead, 'nameColor' | 'fcColor'>;

export const attackerOf = (record: ClanBattleRecord, colors: Colors): BattleHead => ({
  avatar: record.attackAvatar,
  clanId: record.attackClan,
  level: record.attackLevel,
  name: record.attackName,
  fc: record.attackFc,
  win: record.star > 0,
  ...colors,
});

export const defenderOf = (record: ClanBattleRecord, colors: Colors): BattleHead => ({
  avatar: record.defendAvatar,
  clanId: record.defendClan,
  level: record.defendLevel,
  name: record.defendName,
  fc: record.defendFc,
  win: record.star <= 0,
  ...colors,
});
