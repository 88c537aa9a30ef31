/*
 * Lays out the dreams as stages joined by pre. In group 1, stage 101 branches into 102, 103 and
 * 104, and 105 follows 104; group 2 has the single stage 201. Each stage names its quests, and
 * those quests name the stage in their dreamStage, so both sides must change together.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Derives the first and last quest from the list, so the three fields cannot disagree. The six
 * quests of stage 104 give startQuest 30000041 and endQuest 30000046; a single quest is both. The
 * arguments must be in playing order, and an empty call would leave both ends undefined.
 */
const through = (...questsList: number[]) => ({ questsList, startQuest: questsList[0], endQuest: questsList.at(-1) });

/** Stages of the dreams. */
export default sheet<RowOf<'dreamStage'>>(
  [
    {
      id: 101,
      name: '三夜之前',
      group: 1,
      bgImg: 'lantern',
      ...through(30000010),
      dramaList: [30000010],
      desc: '渡口還亮著。<br>你知道它什麼時候會滅。',
    },
    {
      id: 102,
      name: '油未失',
      group: 1,
      pre: 101,
      bgImg: 'reeds',
      ...through(30000020),
      desc: '油沒丟，燈沒滅。<br>信留在了你手裡。',
    },
    {
      id: 103,
      name: '船先開',
      group: 1,
      pre: 101,
      bgImg: 'sail',
      ...through(30000030),
      dramaList: [30000030],
      desc: '船開了。<br>有人在岸上，學會了揮手。',
    },
    {
      id: 104,
      name: '守夜',
      group: 1,
      pre: 101,
      bgImg: 'vigil',
      hideDramaId: 30000010,
      ...through(30000041, 30000042, 30000043, 30000044, 30000045, 30000046),
      desc: '哪一頭也不顧，<br>只陪一盞燈坐到<#y>天亮<#n>。',
    },
    {
      id: 105,
      name: '燈下故人',
      group: 1,
      pre: 104,
      bgImg: 'twins',
      ...through(30000050),
      desc: '等燈的人，<br>等到的是自己。',
    },
    { id: 201, name: '磨坊主人', group: 2, ...through(30000210), desc: '磨盤停下來的那一夜。' },
  ],
  {
    group: 'dreamInfo',
    pre: 'dreamStage',
    dramaList: 'drama',
    startQuest: 'quests',
    endQuest: 'quests',
    questsList: 'quests',
  },
);
