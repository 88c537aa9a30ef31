import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { ClanBattleEndResultCmd } from '../../commands';
import { ClanBattleEndResultView } from './ClanBattleEndResultView';
import { ClanBattleEndResultViewMediator } from './ClanBattleEndResultViewMediator';

registerScreens([
  guarded(
    (_, open) => GameData.clanData.lastRecord && open(),
    popup(
      ClanBattleEndResultCmd,
      ClanBattleEndResultViewMediator,
      () => new ClanBattleEndResultView(GameData.clanData.lastRecord!),
    ),
  ),
]);
