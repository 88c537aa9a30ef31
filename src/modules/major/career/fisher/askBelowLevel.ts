import { AlertContext, AlertView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const TIP = 'ALERT_TIP_FISH_LEVLE';

/** Warns who has not learnt enough for a water before he goes or fishes there, unless he wants no more of it today. */
export function askBelowLevel(ground: FishGround, deed: '前往' | '釣魚', then: () => void): void {
  const { level } = GameData.careerData.getCareerByType(CareerType.FISHER)!;
  if (level >= ground.getTemplate().level || !GameData.checkLocalTipTime(TIP)) {
    then();
    return;
  }
  const text = '漁夫等級未達漁場推薦等級，有<#r>極大機率<#n>脫鉤，是否確認{0}？';
  const answer = (isSilenced: boolean) => {
    if (isSilenced) GameData.setLocalTipTime(TIP);
    then();
  };
  const question = new AlertContext(GameResource.getResource(text, deed), answer, null, 'center');
  Object.assign(question, { check: true, checkText: '今日登入期間不再提示', contentFontSize: 24, leading: 8 });
  AlertView.confirm(question);
}
