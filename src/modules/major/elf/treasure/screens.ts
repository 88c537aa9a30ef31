import { GameData } from '@/model/meta/GameData';
import {
  ElfTreasureEggCmd,
  ElfTreasureLevelCmd,
  ElfTreasureLevelResultCmd,
  ElfTreasureResultCmd,
} from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { ElfTreasureEggView } from './ElfTreasureEggView';
import { ElfTreasureEggViewMediator } from './ElfTreasureEggViewMediator';
import { ElfTreasureLevelResultView } from './ElfTreasureLevelResultView';
import { ElfTreasureLevelResultViewMediator } from './ElfTreasureLevelResultViewMediator';
import { ElfTreasureLevelView } from './ElfTreasureLevelView';
import { ElfTreasureLevelViewMediator } from './ElfTreasureLevelViewMediator';
import { ElfTreasureResultView } from './ElfTreasureResultView';
import { ElfTreasureResultViewMediator } from './ElfTreasureResultViewMediator';
import { ElfTreasureView } from './ElfTreasureView';
import { ElfTreasureViewMediator } from './ElfTreasureViewMediator';

registerScreens([
  page(
    1900105,
    () => new ElfTreasureViewMediator(new ElfTreasureView(GameData.questsElfTreasureData.questsElfTreasure)),
  ),
  popup(ElfTreasureResultCmd, ElfTreasureResultViewMediator, (cards) => new ElfTreasureResultView(cards)),
  popup(ElfTreasureLevelCmd, ElfTreasureLevelViewMediator, () => new ElfTreasureLevelView(true)),
  popup(ElfTreasureLevelResultCmd, ElfTreasureLevelResultViewMediator, () => new ElfTreasureLevelResultView(true)),
  popup(ElfTreasureEggCmd, ElfTreasureEggViewMediator, (egg) => new ElfTreasureEggView(egg)),
]);
