import { HeroPart } from '@/component/scene';
import { GameData } from '@/model/meta/GameData';
import type { ItemPack } from '@/model/meta/item/ItemPack';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { MazeLevelService } from '@/model/service/pve/maze/MazeLevelService';
import { DialogueCmd } from '@/modules/common/commands';
import type { MazeSceneViewMediator } from './MazeSceneViewMediator';

/** The pack of what is used inside a maze. */
export const PROPS = 82;

/** One trade of a level. */
export abstract class MazePart extends HeroPart<MazeSceneViewMediator> {
  protected readonly maze = this.getService(MazeLevelService);

  protected get props(): ItemPack {
    return GameData.itemData.getItemPack(PROPS);
  }

  /** Goes on when the words are over, also if the player has broken them off. 0: there are none. */
  protected say(dialogue: number, goOn: () => void, showSkip = false): void {
    if (!dialogue) {
      goOn();
      return;
    }
    DialogueCmd.start(DialogueContext.create([dialogue], goOn, { left: goOn, showSkip }));
  }
}
