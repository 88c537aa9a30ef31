import { type RowOf, sheet } from '../../../game/sheet';

/** Stages of the dreams. */
export default sheet<RowOf<'dreamStage'>>(
  [
    {
      ...{ id: 101, name: '三夜之前', group: 1, startQuest: 30000010, endQuest: 30000010 },
      ...{ questsList: [30000010], dramaList: [30000010], desc: '渡口還亮著。<br>你知道它什麼時候會滅。' },
    },
    {
      ...{ id: 102, name: '油未失', group: 1, startQuest: 30000020, endQuest: 30000020 },
      ...{ questsList: [30000020], desc: '油沒丟，燈沒滅。<br>信留在了你手裡。' },
    },
    {
      ...{ id: 103, name: '船先開', group: 1, startQuest: 30000030, endQuest: 30000030 },
      ...{ questsList: [30000030], dramaList: [30000030], desc: '船開了。<br>有人在岸上，學會了揮手。' },
    },
    { id: 201, name: '磨坊主人', group: 2, desc: '磨盤停下來的那一夜。' },
  ],
  { group: 'dreamInfo', startQuest: 'quests', endQuest: 'quests', questsList: 'quests', dramaList: 'drama' },
);
