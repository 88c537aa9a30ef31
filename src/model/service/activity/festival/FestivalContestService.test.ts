/*
 * Runs one set of tests for the snowman and again for the tree, since both share a service and
 * differ only in their rules and answers. Each test opens the contest's activity in a played
 * world, lets the player or others make it grow, and then reads the shared record, the notices and
 * the tip count. The switches stand for what happens outside the player's reach, such as growth by
 * others and the end of the contest.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGameIn } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { FestivalContestService } from './FestivalContestService';

const [OPEN, END] = ['開啟活動 (3001 a1004 r1002 6001-6021)', '結束活動 (編號)'];
/**
 * For each contest, first the switch by which others add metres and then the one that ends the
 * contest while its activity goes on.
 */
const switches = {
  snowMan: ['別人堆高雪人 (米)', '堆雪人結算'],
  tree: ['別人澆高節慶樹 (米)', '節慶樹結算'],
};

const { featureData, festivalData, itemData } = GameData;

async function start(activityId: number) {
  const game = await playGameIn({ terse: true }, 'player', ActivityService, FestivalContestService, ItemService);
  const service = Facade.getService(FestivalContestService);
  const after = async (change: () => unknown) => {
    change();
    await game.settle();
    await game.settle();
  };
  await game.press('activity', OPEN, String(activityId));
  return { ...game, after, service, raised: (name: string) => game.notices.filter((notice) => notice[0] === name) };
}

// The ids come from the contest's own rules, so the same test bodies serve both.
for (const name of ['snowMan', 'tree'] as const) {
  const contest = festivalData[name];
  const { activityId, featureId, itemId } = contest.rules;
  const [grow, finish] = switches[name];
  const dot = () => featureData.getFeature(featureId).displayTipNum;
  const taken = () => [contest.singleReceiveds, contest.totalReceiveds];

  it(`grows the ${name} with each use, and tells by how much before the height changes`, async () => {
    const game = await start(activityId);
    const [before, held] = [contest.height, itemData.getItemNum(itemId)];
    await game.after(() => game.service.growContest(contest));
    // Takes the payload of the first notice and skips its name.
    const [[, { rate, change }]] = game.raised('FESTIVAL_CONTEST_USE');
    // One use is worth half a metre before the multiplier, so a rate of 2 makes 1 metre.
    expect(change).toBe(rate * 0.5);
    expect([contest.height - before, held - itemData.getItemNum(itemId)]).toEqual([change, 1]);
  });

  it(`hears of others who grow the ${name}, and of its next stage`, async () => {
    const game = await start(activityId);
    const before = contest.stage;
    const raised = () =>
      ['FESTIVAL_CONTEST_HEIGHT', 'FESTIVAL_CONTEST_STAGE'].map((notice) => game.raised(notice).length);
    await game.press('festival', grow, '2');
    // Two metres stay within the stage: one notice of height and none of stage.
    expect([contest.stage, raised()]).toEqual([before, [1, 0]]);
    await game.press('festival', grow, '500');
    // The counts add up over the test. The height notice stays at 1, because growth that reaches a
    // new stage raises the stage notice instead.
    expect([contest.stage > before, raised()]).toEqual([true, [1, 1]]);
  });

  it(`knows from the ground up how high the ${name} is at each stage`, async () => {
    const game = await start(activityId);
    await game.after(() => game.service.fetchContest(contest));
    const [first, next] = contest.stageList;
    // The first stage has to have a real 0 as its floor, and its ceiling is where the next stage
    // begins.
    expect(first.heightGap).toEqual({ floor: 0, ceil: next.heightGap.floor });
  });

  it(`gives each award of the ${name} once, and ends with the contest`, async () => {
    const game = await start(activityId);
    await game.press('festival', grow, '200');
    // The 3 is made up of a score award that waits, a height award that waits and a thing in the
    // bag to use.
    expect([taken(), dot()]).toEqual([[[1], [1]], 3]);
    const { service } = game;
    await game.after(() => {
      // The second round comes before any settling, so each award is asked for twice but may be
      // shown only once, which makes two views in all.
      for (let i = 0; i < 2; i++) {
        service.receiveSingleAward(contest, 2);
        service.receiveTotalAward(contest, contest.totalMap[2]);
      }
    });
    expect([taken(), game.shown('AwardResultView.alert').length]).toEqual([
      [
        [1, 2],
        [1, 2],
      ],
      2,
    ]);
    await game.press('festival', finish);
    // Received ids and score are emptied, yet nothing may count as due.
    expect([taken(), contest.score, dot(), game.raised('FESTIVAL_CONTEST_CLOSE').length]).toEqual([[[], []], 0, 0, 1]);

    // Its page still opens, and whoever logs in finds nothing to take either.
    const offered = () => [...contest.singleList, ...contest.totalList].filter(({ available }) => available);
    await game.after(() => service.fetchContest(contest));
    expect([offered(), dot()]).toEqual([[], 0]);
    await game.logInAnew();
    // The service is looked up again after the login and not taken from start().
    await game.after(() => Facade.getService(FestivalContestService).fetchContest(contest));
    expect([offered(), dot()]).toEqual([[], 0]);

    await game.press('activity', END, String(activityId));
    // The end of the activity brings back the starting height and the first stage.
    expect([contest.height, contest.stage]).toEqual([10, 1]);
  });

  it(`opens the rank of the servers once it is here (${name})`, async () => {
    const game = await start(activityId);
    await game.after(() => game.service.getContestRank(contest));
    // The notice to open comes last, once the answer is here, and differs by contest.
    expect(game.opened.at(-1)).toEqual([name === 'snowMan' ? 'FestivalSnowManRankCmd' : 'FestivalTreeRankCmd']);
    const ranked = contest.rankList;
    // The player's own rank has to lead to the player's own server in the list.
    expect(ranked.find(({ rank }) => rank === contest.rank)?.gameName).toBe('霧燈渡口');
    expect(ranked.at(-1)?.gameId).toBe(0);
  });
}
