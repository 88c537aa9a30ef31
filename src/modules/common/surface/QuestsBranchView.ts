import { notBuilt } from '@/core/mvc';
import { View } from '@/engine';
import type { Quests } from '@/model/meta/Quests';
import type { QuestsParent } from '@/model/meta/QuestsParent';

/** A line of the branch panel. */
export interface QuestsBranchLine {
  questParent: QuestsParent | null;
  quests: Quests | null;
}

/** The quests under way besides the one that the player follows. */
export class QuestsBranchView extends View {
  questsViewList: (View & QuestsBranchLine)[] = [];

  constructor(width = 240, height = 240) {
    super();
    this.size(width, height);
    this.mouseThrough = true;
  }

  /** Shows the quests as they are now. */
  refreshQuests(): void {
    notBuilt('QuestsBranchView.refreshQuests');
  }

  /** Stacks the lines anew when one has got another height. */
  refreshQuestsList(): void {
    notBuilt('QuestsBranchView.refreshQuestsList');
  }
}
