/*
 * Describes the dramas as rows of a sheet: who is placed where, what is said and done step by step
 * in actionList, and what follows the end. Small helpers shorten the repeated parts, such as
 * somebody's place and direction or a delayed effect. Ties to other rows run through ids: pre and
 * nextDrama link dramas, while quests and acceptQuests name quests. The second argument of sheet
 * tells which sheet such ids belong to, with functions for those nested in actionList and
 * finishFollow.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Stands in cast lists like the people below, but isPoint keeps this id out of the references to
 * pvePoint.
 */
const PLAYER = 10009501;
const SCALE_MAN = 10010002;
const WEAVER = 10010003;
const GOOSE_CLERK = 10010004;
/**
 * Two ids for one spot: lamp puts either at the same place, and a step that brings one in lists
 * the other in disappearList, so that they do not overlap.
 */
const [DARK_LAMP, LIT_LAMP] = [10010006, 10010007];
const MILLER = 10080002;

/**
 * These and the next line's are bits of one flags number, joined with |, so each must stay a
 * separate power of two. FINISH_EFFECT | CLOSE_LIGHT is 4 + 64 = 68, and OPEN_TRANSITION | BLACK |
 * CLOSE_HIDE is 8 + 512 + 256 = 776.
 */
const [PATH, UPDATE_EFFECT, FINISH_EFFECT] = [1, 2, 4];
const [OPEN_TRANSITION, OPEN_TRANSPARENT, CLOSE_LIGHT, CLOSE_HIDE, BLACK] = [8, 32, 64, 256, 512];
const [RIGHT, LEFT] = [4, 6];

const REACHED = 5;
const DONE = 6;
/**
 * A value for type, unlike the two above, which go into questsStatus. The rows that use it also
 * carry a dreamStage.
 */
const OF_A_DREAM = 3;
/**
 * Values for action, which decide the form of target: parts joined with # for a talk, a bare point
 * id for a walk.
 */
const [THEN_TALK, THEN_WALK] = [1, 2];

/** A drama, and the quests that begin with its end. */
export interface DramaRow extends RowOf<'drama'> {
  acceptQuests?: number[];
}

const isPoint = (id: number) => id !== PLAYER;

const stands = (templateId: number, locX: number, locY: number, dir: number) => ({ templateId, locX, locY, dir });
const lamp = (id: number) => stands(id, 1150, 1352, RIGHT);
/**
 * The value is the text itself and not the id of a dialogue, so the references to the dialogue
 * sheet do not cover it.
 */
const says = (id: number, value: string, delay = 0) => ({ type: 'bubble', id, value, delay });
const does = (id: number, value: string, delay = 0) => ({ type: 'action', id, value, delay });

/** Scenes that play by themselves. */
export default sheet<DramaRow>(
  [
    { id: 10000010, type: 1, dialogues: [1000001051] },
    {
      id: 10000020,
      type: 1,
      pre: 10000010,
      scene: 1001,
      lineDrama: true,
      nextDrama: 10000030,
      actionList: [
        {
          centerTarget: SCALE_MAN,
          dialogues: [1000002051],
          npcList: [stands(SCALE_MAN, 1010, 1200, RIGHT), stands(PLAYER, 1270, 1130, LEFT)],
        },
        { tag: 'lamp', next: 'night', centerTarget: SCALE_MAN, dialogues: [1000002052] },
        { tag: 'writer', next: 'night', centerTarget: SCALE_MAN, dialogues: [1000002053] },
        { tag: 'night', centerTarget: SCALE_MAN, dialogues: [1000002054] },
        {
          centerTarget: SCALE_MAN,
          npcList: [lamp(LIT_LAMP)],
          effectList: [does(SCALE_MAN, 'skill')],
          disappearList: [DARK_LAMP],
        },
      ],
    },
    {
      id: 10000030,
      type: 1,
      pre: 10000020,
      scene: 1001,
      flags: OPEN_TRANSITION | BLACK | CLOSE_HIDE,
      actionList: [
        { centerTarget: SCALE_MAN, npcList: [lamp(DARK_LAMP)], disappearList: [LIT_LAMP] },
        { centerTarget: SCALE_MAN, dialogues: [1000003051] },
      ],
      acceptQuests: [10000010],
    },
    {
      id: 10000050,
      type: 1,
      quests: 10000050,
      questsStatus: DONE,
      flags: UPDATE_EFFECT | PATH,
      scene: 1001,
      x: 560,
      y: 980,
      radius: 200,
      actionList: [
        {
          centerTarget: WEAVER,
          dialogues: [1000005051],
          npcList: [stands(WEAVER, 620, 1060, RIGHT), stands(PLAYER, 760, 1100, LEFT)],
        },
      ],
      finishFollow: [{ value: WEAVER, weight: 1 }],
    },
    {
      id: 10000070,
      type: 1,
      scene: 1008,
      flags: OPEN_TRANSPARENT | CLOSE_HIDE | PATH,
      actionList: [
        { removeFog: true, centerTarget: MILLER },
        { npcList: [stands(PLAYER, 520, 1700, RIGHT), stands(WEAVER, 640, 1670, LEFT)], dialogues: [1000007051] },
        {
          teleport: true,
          removeFog: true,
          centerTarget: MILLER,
          dialogues: [1000007052],
          npcList: [stands(MILLER, 1300, 1440, RIGHT)],
        },
        {
          centerTarget: MILLER,
          effectList: [
            says(MILLER, '再磨一遍，天就亮了。'),
            { type: 'move', id: MILLER, value: { x: 1460, y: 1450 }, delay: 1200 },
            does(MILLER, 'skill', 900),
            { type: 'effect', id: MILLER, value: 'buff_add_1', delay: 500 },
          ],
        },
        {
          teleport: true,
          centerTarget: PLAYER,
          dialogues: [1000007053],
          npcList: [
            stands(MILLER, 620, 1500, RIGHT),
            stands(PLAYER, 520, 1700, RIGHT),
            stands(WEAVER, 640, 1670, LEFT),
          ],
        },
      ],
    },
    {
      id: 10000110,
      type: 1,
      quests: 10000110,
      questsStatus: DONE,
      scene: 1001,
      flags: FINISH_EFFECT | CLOSE_LIGHT,
      actionList: [
        {
          centerTarget: MILLER,
          dialogues: [1000011051],
          npcList: [
            stands(SCALE_MAN, 1010, 1200, RIGHT),
            stands(WEAVER, 900, 1170, RIGHT),
            stands(MILLER, 1250, 1206, LEFT),
            stands(PLAYER, 1360, 1200, LEFT),
            stands(GOOSE_CLERK, 1480, 1190, LEFT),
          ],
        },
        {
          centerTarget: GOOSE_CLERK,
          dialogues: [1000011052],
          npcList: [stands(MILLER, 1620, 920, RIGHT)],
          leaveList: [MILLER],
        },
        {
          centerTarget: SCALE_MAN,
          dialogues: [1000011053],
          jumpMode: true,
          jumpSpeed: 1.6,
          jumpHeight: 60,
          npcList: [stands(PLAYER, 1250, 1206, LEFT)],
        },
      ],
      action: THEN_TALK,
      target: '1001#0#1000011061',
    },

    {
      id: 20000020,
      type: 2,
      quests: 20000020,
      questsStatus: DONE,
      dialogues: [2000002051],
      action: THEN_WALK,
      target: `${WEAVER}`,
    },

    {
      id: 30000010,
      type: OF_A_DREAM,
      dreamStage: 101,
      quests: 30000010,
      questsStatus: REACHED,
      scene: 1001,
      flags: OPEN_TRANSITION | CLOSE_LIGHT | UPDATE_EFFECT | PATH,
      actionList: [
        {
          centerTarget: WEAVER,
          dialogues: [3000001051],
          npcList: [stands(SCALE_MAN, 900, 1120, RIGHT), stands(WEAVER, 640, 1040, RIGHT)],
        },
      ],
    },
    {
      id: 30000030,
      type: OF_A_DREAM,
      dreamStage: 103,
      quests: 30000030,
      questsStatus: DONE,
      flags: FINISH_EFFECT,
      action: THEN_TALK,
      target: '1001#10010005',
    },
  ],
  {
    pre: 'drama',
    nextDrama: 'drama',
    scene: 'pveScene',
    quests: 'quests',
    acceptQuests: 'quests',
    dreamStage: 'dreamStage',
    dialogues: 'dialogue',
    // Dialogues and people sit inside the steps, where a plain column name does not reach, so this
    // collects them into pairs of sheet name and ids. A step may leave out either list. Drama
    // 10000070 gives dialogues 1000007051 to 1000007053, and its points come without the player.
    // The ids in centerTarget and effectList are not collected.
    actionList: ({ actionList = [] }) => [
      ['dialogue', actionList.flatMap(({ dialogues = [] }) => dialogues)],
      [
        'pvePoint',
        actionList.flatMap(({ npcList = [] }) => npcList.map(({ templateId }) => templateId).filter(isPoint)),
      ],
    ],
    // Entries also hold a weight, so the point ids have to be picked out of value.
    finishFollow: ({ finishFollow = [] }) => [['pvePoint', finishFollow.map(({ value }) => value)]],
  },
);
