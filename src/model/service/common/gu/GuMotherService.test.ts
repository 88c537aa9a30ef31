import { beforeEach, describe, expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { INVITATIONS } from '@/model/service/common/gu/GuMotherService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { HOUR } from '@/utils/spans';
import { motherOf } from '../../../../../world/features/gu/mothers';
import { changeTie } from '../../../../../world/features/social/relations';
import { playGameIn } from '../../../../../world/playGame';
import { GuMotherService } from './GuMotherService';

const { guData, profile, promptData } = GameData;
const { guMu } = guData;
const service = () => Facade.getService(GuMotherService);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ItemService, GuMotherService);
});

const prompts = () => promptData.getListByType(1).map(({ id }) => id);

describe('the gu mother', () => {
  it('breeds with another player’s, and both get gu', async () => {
    const mate = await game.world.client('mate');
    const other = game.world.player('mate', '1');
    await mate.call('guRO', 'sendGuMuInfo', 1);
    service().getGuInfoList();
    await game.settle();
    const offer = guData.guMuInfos.find(({ id }) => id === other.profile.id)!;
    service().match(offer);
    service().match(offer);
    await game.settle();
    expect([guMu.hasMatch, guMu.isBeingBorn(), guMu.matchCount, guMu.matchLevel]).toEqual([true, true, 1, offer.level]);
    expect(profile.getCd(CounterId.GU_BREEDINGS).getValue()).toBe(2);
    expect(mate.last(1497)).toMatchObject({ matchLevel: guMu.level });

    service().receiveGuMuAward();
    await game.settle();
    expect(guMu.hasMatch).toBe(true);
    service().fastFinish();
    await game.settle();
    const { itemCount } = GameData.itemData.getItemPack(8);
    service().receiveGuMuAward();
    await game.settle();
    expect([guMu.hasMatch, guMu.nextBornTime]).toEqual([false, 0]);
    expect(GameData.itemData.getItemPack(8).itemCount).toBeGreaterThan(itemCount);

    game.world.advance(HOUR);
    await mate.call('guRO', 'receiveGuMuAward');
    expect(mate.last(1493)).toMatchObject({ guMuVO: { received: true } });
  });

  it('gets invitations from friends, which one can accept', async () => {
    const mate = await game.world.client('mate');
    const other = game.world.player('mate', '1');
    const { id } = other.profile;
    service().openInvitedList();
    await game.settle();
    expect([guMu.inviteInfos.length, prompts().includes(INVITATIONS)]).toEqual([2, false]);
    service().clearInviteList();
    await game.settle();
    await game.world.step(() => changeTie(other, profile.id, { follows: true, followed: true }));
    await mate.call('guRO', 'sendGuMuInfoToFriend', profile.id);
    await game.settle();
    expect([guMu.inviteNum, prompts().includes(INVITATIONS)]).toEqual([1, true]);
    service().openInvitedList();
    await game.settle();
    service().operateGuMuInvite(id, true);
    await game.settle();
    expect([guMu.hasMatch, guMu.inviteInfos, motherOf(other).received]).toEqual([true, [], false]);
    expect(mate.last(1502)).toMatchObject({ matchCount: 1 });
  });

  it('opens the list of friends also when it is empty', () => {
    game.answer(1506, null);
    expect(game.opened.at(-1)![0]).toBe('GuMuFriendCmd');
  });

  it('is taken up by a neighbour when she is offered to all', async () => {
    service().sendGuMuInfo(1);
    await game.settle();
    expect(guData.guMuInfos[0].id).toBe(profile.id);
    game.world.advance(20_000);
    await game.settle();
    expect(guMu.hasMatch).toBe(true);
  });

  it('gives the award of each level once, and takes jade for her second name', async () => {
    service().receiveGuMuLevelAward(4);
    service().renameGuMu('阿紫');
    await game.settle();
    service().receiveGuMuLevelAward(4);
    const jade = game.player.bag.count(10100001);
    service().renameGuMu('阿朱');
    await game.settle();
    expect([guMu.levelAwardReceiveds, guMu.name]).toEqual([[2, 3, 4], '阿朱']);
    expect(jade - game.player.bag.count(10100001)).toBe(100);
  });
});
