import { GameConfig } from '@/conf/GameConfig';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import type { CareerExp } from '../CareerAwardView';

export const hunterExp = (): CareerExp => ({
  type: CareerType.HUNTER,
  info: GameData.careerData.hunterInfo,
  need: (level) => GameConfig.getHunterLevelTemplate(level)?.getNeededExp() ?? 0,
  label: '狩獵{0}級',
  levelUp: 'upgrade_succ',
});
