import { NamePopup } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** Four Chinese characters, or eight letters. */
const NAME_WIDTH = 8;

/** Takes a new name for a preset. */
export class UniversalRenameView extends NamePopup {
  constructor(readonly formationId: number) {
    super({
      caption: '舊暱稱',
      prompt: '最多四個漢字',
      maxWidth: NAME_WIDTH,
      label: '修改',
      oldName: nameOf(formationId),
    });
  }

  get formationName(): string {
    return nameOf(this.formationId);
  }
}

const nameOf = (formationId: number) => GameData.formationData.getPreinstallFormation(formationId)?.getName() ?? '';
