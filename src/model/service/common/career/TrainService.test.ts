/*
 * Checks the inn's training rooms from the login to collecting awards, sending a partner in again,
 * unlocking and refusals, and then the order in which awards are shown. The views that would ask
 * or tell the player something are replaced by spies, so a test reads the question and runs its
 * callbacks itself. The tip number is counted later than it is asked for, which is why `dots`
 * empties the queue first.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { AlertView, AwardResultView, TipsView } from '@/core/ui';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { CallLater } from '@/utils/CallLater';
import { playGameIn } from '../../../../../world/playGame';
import { sortAward, TrainService } from './TrainService';

/**
 * Rooms by their state after the login: finished, still training, empty and locked.
 */
const [DONE, BUSY, FREE, CLOSED] = [1001, 1002, 1003, 1004];
/** Of whoever has trained in the first. */
const OTHER_FORM = 22102;

const { trainData, warriorData, featureData } = GameData;
const trainer = () => Facade.getService(TrainService);
const room = (id: number) => trainData.roomMap[id];
/**
 * Works while somebody trains in the room; once it is emptied, `formId` is 0 and leads to nobody.
 */
const pupilOf = (id: number) => warriorData.formMap[room(id).formId];

let game: Awaited<ReturnType<typeof playGameIn>>;
const [confirm, awards, tip] = [vi.fn(), vi.fn(), vi.fn()];
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  for (const spy of [confirm, awards, tip]) spy.mockClear();
  game = await playGameIn({ terse: true }, 'player', ItemService, WarriorService, TrainService);
  Object.assign(AlertView, { confirm });
  Object.assign(AwardResultView, { alert: awards });
  Object.assign(TipsView, { showAlert: tip });
});
const dots = () => {
  // Runs by hand what `checkTrainRed` has put off. `splice` empties the queue before the first
  // call, so nothing in it runs twice.
  for (const { caller, fn } of CallLater.list.splice(0)) fn.call(caller);
  return featureData.getFeature(InnFeature.TRAIN).displayTipNum;
};

describe('the training rooms', () => {
  it('know after a login who trains, and count what waits', () => {
    expect([pupilOf(DONE).flags, pupilOf(BUSY).flags]).toEqual([1, 1]);
    // One for the finished room and one for the free room, as there is a partner without training.
    expect(dots()).toBe(2);
  });

  it('give fragments, and offer to train the same partner again in the form that he has now', async () => {
    // Kept from before, because the room no longer names its pupil after the award.
    const { warrior, template } = pupilOf(DONE);
    Facade.getService(WarriorService).activeForm(OTHER_FORM);
    await game.settle();
    await game.settle();
    trainer().onReceiveAward(DONE);
    await game.settle();
    const [{ awardList }, closed] = awards.mock.lastCall!;
    // The fragments belong to the form that trained, though the partner has changed his form
    // since.
    expect(awardList).toMatchObject([{ id: template.fragment, num: 8 }]);
    expect([room(DONE).formId, warrior.getForm().flags]).toEqual([0, 0]);
    // The question comes when the awards are closed, not together with them.
    runCallback(closed);
    const [question] = confirm.mock.lastCall!;
    expect(question.content).toContain(`是否再次讓<#o>【${warriorData.formMap[OTHER_FORM].template.name}】<#n>練功？`);
    runCallback(question.yesHandler);
    await game.settle();
    expect(room(DONE).formId).toBe(OTHER_FORM);
  });

  it('open for a price, once the inn is large enough', async () => {
    trainer().onUnLockRoom(CLOSED);
    await game.settle();
    expect(room(CLOSED).unlock).toBe(true);
    // Opening 1004 leaves 1005 ready to be unlocked, while 1006 still has to wait.
    expect([room(1005).checkUnlock(), room(1006).checkUnlock()]).toEqual([true, false]);
  });

  it('refuse who can’t train, and a room that is taken', () => {
    const idle = warriorData.getTrainWarriors().find((warrior) => !warrior.getForm().flags)!;
    trainer().onFormation(null, FREE);
    trainer().onFormation(warriorData.getRecruitedList().find((one) => !one.getFormTemplate().train)!, FREE);
    trainer().onFormation(idle, BUSY);
    // The room is free this time, but the partner is busy elsewhere, so the last of the four
    // checks refuses him.
    trainer().onFormation(pupilOf(BUSY).warrior, FREE);
    expect(tip.mock.calls.flat()).toEqual([
      '請先選擇夥伴',
      '當前選擇的夥伴形態無法練功',
      '當前房間已有夥伴在練功',
      '當前夥伴已在練功',
    ]);
  });
});

it('shows fragments first, then the better and the fewer', () => {
  const fragment = warriorData.getTrainWarriors()[0].getFormTemplate().fragment;
  const list = [
    { id: 10100011, num: 9 },
    { id: 10100001, num: 5 },
    { id: 10100001, num: 2 },
    { id: fragment, num: 50 },
  ];
  // The fragment leads in spite of its count of 50; of two equal items the smaller pile stands
  // first.
  expect(list.sort(sortAward).map(({ id, num }) => [id, num])).toEqual([
    [fragment, 50],
    [10100001, 2],
    [10100001, 5],
    [10100011, 9],
  ]);
});
