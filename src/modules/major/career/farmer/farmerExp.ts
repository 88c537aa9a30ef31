import { GameConfig } from '@/conf/GameConfig';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import type { CareerExp } from '../CareerAwardView';

export const farmerExp = (): CareerExp => ({
  type: CareerType.FARMER,
  info: GameData.careerData.farmerInfo,
  need: (level) => GameConfig.getFarmerLevelTemplate(level)?.getNeededExp() ?? 0,
  label: '農夫{0}級',
  levelUp: 'upgrade_succ',
});
