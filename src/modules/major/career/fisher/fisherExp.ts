import { GameConfig } from '@/conf/GameConfig';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import type { CareerExp } from '../CareerAwardView';

export const fisherExp = (): CareerExp => ({
  type: CareerType.FISHER,
  info: GameData.careerData.fisherInfo,
  need: (level) => GameConfig.getFisherLevelTemplate(level)?.getNeededExp() ?? 0,
  label: '釣魚{0}級',
  levelUp: 'fish_upgrade',
});
