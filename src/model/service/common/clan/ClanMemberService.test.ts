import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MINUTE } from '@/utils/spans';
import { clan, clanPrompts, dotOf, lastTip, playClan } from '../../../../../test/clan';
import { ClanEntryService } from './ClanEntryService';
import { ClanMemberService } from './ClanMemberService';

const { profile } = GameData;

it('prompts for a new application for ten minutes, and counts them until the last is answered', async () => {
  const game = await playClan(ClanMemberService);
  await game.act((own) => own.getApplyList());
  await game.flip('有人申請入盟');
  expect([clanPrompts(), dotOf(700101)]).toEqual([[1004], 3]);
  game.world.advance(10 * MINUTE);
  await game.settle();
  clock.advance(1000);
  expect(clanPrompts()).toEqual([]);
  const [first, ...others] = clan().getApplyListProfileIds();
  await game.act((own) => own.refuseApply([first]));
  await game.act((own) => own.approveApply(others));
  expect([dotOf(700101), clan().applyList, clan().members, clan().memberList.length]).toEqual([0, [], 10, 10]);
});

it('appoints within the limits of the level, and hands the clan over with its applications', async () => {
  const game = await playClan(ClanMemberService);
  const [first, second] = clan().memberList.slice(-2);
  await game.confirm((own) => own.clanAppoint(first, 3));
  expect([first.clanPos, clan().elder, clan().memberList.indexOf(first)]).toEqual([3, 2, 2]);
  await game.act((own) => own.clanAppoint(second, 3));
  expect(lastTip()).toBe('長老人數已達上限！');
  await game.act(() => Facade.getService(ClanEntryService).exitClan());
  expect(lastTip()).toBe('你是盟主，請先轉讓該職位');
  await game.confirm((own) => own.clanAppoint(second, 4));
  expect([profile.clanPos, clan().leaderName, lastTip()]).toEqual([1, second.name, '轉讓成功']);
  expect([dotOf(700101), clan().applyList]).toEqual([0, []]);
  expect(clan().recordList[0].dataList).toEqual([profile.name, second.name]);
  await game.flip('仙盟職位 (1-4)', '3');
  expect([dotOf(700101), clan().applyList?.length]).toEqual([2, 2]);
});
