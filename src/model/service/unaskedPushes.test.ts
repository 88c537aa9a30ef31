import { expect, it } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import { ClanMemberService } from './common/clan/ClanMemberService';
import { GuMotherService } from './common/gu/GuMotherService';
import { PveService } from './pve/pve/PveService';

type Message = [code: number, payload: unknown];

const clans = () => Facade.getService(ClanMemberService);

/** The server tells everybody by the same code what one of them has done. */
it.each<[string, Ctor<Service>, ask: () => void, news: Message, answer: Message]>([
  ['an application', ClanMemberService, () => clans().approveApply([5]), [51614, 7], [51614, 5]],
  ['several applications', ClanMemberService, () => clans().refuseApply([5, 6]), [51617, { profileId: 7 }], [51614, 5]],
  [
    'an invitation',
    GuMotherService,
    () => Facade.getService(GuMotherService).operateGuMuInvite(5, false),
    [1503, 7],
    [1503, 5],
  ],
  [
    'the end of a rest',
    PveService,
    () => Facade.getService(PveHangUpService).skipHangUp(1),
    [2117, {}],
    [2117, { skipHangUp: true }],
  ],
])('asks again about %s after its own answer, not after other news', (_, service, ask, news, answer) => {
  const game = testGame(service);
  const asked = [news, answer].map(([code, payload]) => {
    ask();
    game.answer(code, payload);
    ask();
    return game.calls.length;
  });
  expect(asked).toEqual([1, 2]);
});
