import type { ClanBattleCity } from '@/model/meta/clan/ClanBattleCity';

const NAMES = ['主城', '左衛城', '前鋒城', '右衛城'];

export const cityName = ({ templateId }: ClanBattleCity): string => NAMES[templateId - 1] ?? '';
