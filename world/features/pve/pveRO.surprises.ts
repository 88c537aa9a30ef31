/*
 * Runs the surprises that wait at points of a scene. The client names one by id or point, need
 * checks that it lies in the player's scene and is unfinished, and the dialogue then either
 * finishes it at once or goes through speak, which counts it or gives its daily share, and may
 * start a follower or bring one home. What was done is kept per scene in doneIn, and who follows
 * in the profile's followList. Winning a fight of kind 29 can also finish one.
 */
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { openFight } from '../fight/fights';
import { pointWon } from '../quests/quests';
import { doneIn, scenesOf, showPoints, visitOf } from './scenes';
import type { SurpriseRow } from './sheets/pveSurprise';

const [FINISHED, SET_OFF, SWITCHED, BRINGS, DONE_TODAY, FOLLOW_FAILED] = [4804, 4805, 4806, 4807, 4808, 4810] as const;
const SURPRISE_FIGHT = 29;
const READ = 3;

/** The surprises that have given their share today. */
const visitsOf = area('surprises', () => ({ daily: [] as number[] }));

const surprises = () => rowsOf('pveSurprise') as SurpriseRow[];
const sceneOf = ({ pointId }: SurpriseRow) => needRow('pvePoint', pointId!).scene!;
const followersOf = ({ profile }: Player): number[] => profile.commonData.followList ?? [];
const following = (player: Player) => surprises().filter(({ pointId }) => followersOf(player).includes(pointId!));

/** One that waits in the player's scene. */
function need(player: Player, test: (surprise: SurpriseRow) => boolean): SurpriseRow {
  const surprise = surprises().find(test);
  if (!surprise || sceneOf(surprise) !== scenesOf(player).scene) return player.refuse('這裡沒有奇遇');
  if (doneIn(player, sceneOf(surprise)).finishSurprise.includes(surprise.id!)) player.refuse('奇遇已經結束');
  return surprise;
}

/**
 * Nothing here looks whether the id is already listed, so a second call would give the awards
 * again; callers must rule that out.
 */
function finish(player: Player, surprise: SurpriseRow) {
  const { id = 0, pointId = 0, hide, awardItems = [] } = surprise;
  doneIn(player, sceneOf(surprise)).finishSurprise.push(id);
  // The client lets it go once it has shown the awards.
  if (hide) visitOf(player, sceneOf(surprise)).npcStatus[pointId] = false;
  player.bag.give(awardItems, true);
  player.push(FINISHED, id);
}

/**
 * Drops the point before adding it, so a repeated call leaves no duplicate: [5, 7] with point 5
 * becomes [7, 5] when he follows and [7] when he does not.
 */
function setFollowing(player: Player, { pointId = 0 }: SurpriseRow, follows: boolean): number[] {
  const others = followersOf(player).filter((id) => id !== pointId);
  return (player.profile.commonData.followList = follows ? [...others, pointId] : others);
}

/** The follower goes back to where he was found. */
function loseFollower(player: Player, surprise: SurpriseRow) {
  const { id = 0, pointId = 0 } = surprise;
  showPoints(player, [pointId], []);
  // setFollowing runs while the message is built, so the list that is sent is already without him.
  player.push(FOLLOW_FAILED, [setFollowing(player, surprise, false), [pointId], [], id]);
}

function speak(player: Player, surprise: SurpriseRow, dialogueId: number) {
  const { id = 0, pointId = 0, follow, dailyAwards, dialogueList = [] } = surprise;
  const { surpriseCountMap, surpriseDayTime, surpriseStage } = doneIn(player, sceneOf(surprise));
  const { daily } = visitsOf(player);
  // The stage must stand at the last index as well: with three dialogues, the third id counts only
  // at stage 2. A missing stage reads as 0, which suits a list of one.
  const isLast = dialogueId === dialogueList.at(-1)?.dialogueId && (surpriseStage[id] ?? 0) === dialogueList.length - 1;
  surpriseDayTime[id] = player.world.clock.now();
  if (dailyAwards && isLast && !daily.includes(id)) {
    daily.push(id);
    player.bag.give(dailyAwards, true);
    player.push(BRINGS, { id, awardItems: dailyAwards });
    player.push(DONE_TODAY, id);
  } else {
    surpriseCountMap[id] = (surpriseCountMap[id] ?? 0) + 1;
    player.push(SET_OFF, id);
  }
  if (follow) {
    showPoints(player, [], [pointId]);
    player.push(BRINGS, { id, followList: setFollowing(player, surprise, true) });
  }
  // The filter makes its own array before the loop, so shortening followList inside it skips
  // nobody. A follower whose leadsTo is 9 is finished when speak runs for the surprise at point 9.
  for (const home of following(player).filter(({ leadsTo }) => leadsTo === pointId)) {
    player.push(BRINGS, { id: home.id!, followList: setFollowing(player, home, false) });
    finish(player, home);
  }
}

export default remote({
  methods: {
    finishSurpriseDialogue: takes([int, int], (player, id, dialogueId) => {
      const surprise = need(player, (one) => one.id === id);
      if (surprise.type === READ) finish(player, surprise);
      else speak(player, surprise, dialogueId);
    }),

    switchSurpriseDialogue: takes([int, int], (player, pointId, dialogueId) => {
      const surprise = need(player, (one) => one.pointId === pointId);
      const { id = 0, dialogueList = [] } = surprise;
      // Adding 1 gives the index of the next dialogue and turns "not found" into 0. Of three, the
      // first gives 1, while the third gives 3 and is refused like 0.
      const index = dialogueList.findIndex((entry) => entry.dialogueId === dialogueId) + 1;
      if (!index || index === dialogueList.length) player.refuse('他沒有別的話了');
      doneIn(player, sceneOf(surprise)).surpriseStage[id] = index;
      player.push(SWITCHED, { id, index });
    }),

    initSurpriseFight: takes([int], (player, point) => openFight(player, SURPRISE_FIGHT, point)),

    /** Nobody follows out of his own scene. */
    checkFollowSurprise(player) {
      for (const surprise of following(player))
        if (sceneOf(surprise) !== scenesOf(player).scene) loseFollower(player, surprise);
    },
  },

  fights: {
    [SURPRISE_FIGHT]: {
      beaten(player, point) {
        const surprise = row<SurpriseRow>('pveSurprise', row('pvePoint', point)?.surprise ?? 0);
        const isOver = surprise && doneIn(player, sceneOf(surprise)).finishSurprise.includes(surprise.id!);
        // One already finished is passed over, so beating its point again gives no second awards;
        // pointWon is called either way.
        if (surprise?.hide && !isOver) finish(player, surprise);
        pointWon(player, point);
      },
    },
  },

  daily(player) {
    visitsOf(player).daily = [];
  },

  switches: {
    跟隨的人走失(player) {
      // The first in the order of the sheet, not the one who began to follow first.
      loseFollower(player, following(player)[0] ?? player.refuse('沒有人跟隨'));
    },
  },
});
