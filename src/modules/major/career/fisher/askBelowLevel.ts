import { AlertContext } from '@/core/ui';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const TIP = 'ALERT_TIP_FISH_LEVLE';

/** Warns who has not learnt enough for a water before he goes or fishes there, unless he wants no more of it today. */
export function askBelowLevel(ground: FishGround, deed: '前往' | '釣魚', then: () => void): void {
  const { level } = GameData.careerData.getCareerByType(CareerType.FISHER)!;
  if (level >= ground.getTemplate().level) {
    then();
    return;
  }
  const text = '漁夫等級未達漁場推薦等級，有<#r>極大機率<#n>脫鉤，是否確認{0}？';
  askUnless(silencedToday(TIP), new AlertContext(GameResource.fill(text, deed), then, null, 'center'));
}
