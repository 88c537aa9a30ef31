import type { ClanBattleInfo } from '@/model/meta/clan/ClanBattleInfo';

/** What the leader wants his clan to do. */
export const planOf = (info: ClanBattleInfo | null): string => info?.horn || '全力進攻，大家加油！';
