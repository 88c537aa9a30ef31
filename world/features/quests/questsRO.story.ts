import { remote } from '../../game/remote';
import { dreamUntil, forgetDreams, learnDreams, reachEnding } from './dreams';
import { finishEntry } from './quests';

export default remote({
  once: {
    /** A practised role has read two chapters and taken the award of the first, and that of one picture. */
    bookshelf({ practised, profile }) {
      if (!practised) return;
      const { simpleData } = profile;
      const add = (field: string, ...ids: number[]) => {
        simpleData[field] = [...new Set([...(simpleData[field] ?? []), ...ids])];
      };
      add('chapterInfoReads', 1, 2);
      add('chapterAward', 1);
      add('shareNodeReceiveds', 3);
    },
    learnDreams,
  },

  switches: {
    '完成支線 (1-5)': (player, id) => finishEntry(player, Number(id)),
    '達成夢境結局 (102, 103, 105)': (player, id) => reachEnding(player, Number(id)),
    '夢境進行到 (任務 id)': (player, id) => dreamUntil(player, Number(id)),
    忘掉所有夢境: forgetDreams,
  },
});
