import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { ClanWelfareCmd } from '../commands';

const open = () => ClanWelfareCmd.start(GameData.featureData.getFeature(FeatureId.CLAN_BOSS));
const tab = (id: number) => (game: Game) => game.tap(`feature${id}`);

export default {
  boss: { open },
  strong: { switches: [['仙盟等級', '6']], open },
  awards: { open, taps: ['個人獎勵'] },
  taken: { open, taps: ['個人獎勵', '領取'] },
  members: { switches: ['盟友挑戰首領'], open, taps: ['個人獎勵', tab(700106113)] },
  clans: { open, taps: ['仙盟排行'] },
  rankAwards: { open, taps: ['仙盟排行', tab(700106122)] },
  reset: { open, taps: [(game) => game.press('新的仙盟首領')] },
} satisfies Samples;
