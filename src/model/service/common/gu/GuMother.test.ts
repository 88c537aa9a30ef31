import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ChatService } from '@/model/service/common/social/ChatService';
import { HOUR } from '@/utils/spans';
import { motherOf } from '../../../../../world/features/gu/mothers';
import { changeTie } from '../../../../../world/features/social/relations';
import { playGameIn } from '../../../../../world/playGame';
import { GuService } from './GuService';

const [BREEDINGS, INVITATIONS] = [2154, 1010];

const { guData, profile, chatData, promptData } = GameData;
const { guMu } = guData;
const service = () => Facade.getService(GuService);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ItemService, GuService, ChatService);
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
    expect([guMu.hasMatch, guMu.isBorning(), guMu.matchCount, guMu.matchLevel]).toEqual([true, true, 1, offer.level]);
    expect(profile.getCd(BREEDINGS).getValue()).toBe(2);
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

  it('opens the lists of friends and rumours also when they are empty', () => {
    for (const code of [1506, 1519]) game.answer(code, null);
    expect(game.opened.slice(-2).map(([command]) => command)).toEqual(['GuMuFriendCmd', 'GuRumorCmd']);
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

describe('a hidden rumour', () => {
  const hidden = () => guData.getGuRumorShowList().find((rumor) => rumor.getTemplate().hide)!;

  it('is told by somebody who has found it', async () => {
    const mate = await game.world.client('mate');
    const { id } = hidden();
    service().seekHelp(id);
    await game.settle();
    expect(guData.canSeekHelp()).toBe(false);
    const message = chatData.newestMsg!;
    await mate.call('guRO', 'findGuRumor', id);
    await mate.call('guRO', 'help', profile.id, id, 1, message.id);
    await game.settle();
    expect(Object.keys(guData.guRumorUnlockMap)).toEqual([String(id)]);
    expect(prompts()).toContain(id);
  });

  it('goes with the day, and its prompt with it', async () => {
    const { id } = hidden();
    service().seekHelp(id);
    await game.settle();
    game.world.advance(10_000);
    await game.settle();
    expect(prompts()).toContain(id);
    game.world.advance(game.world.clock.untilMidnight() + 1);
    await game.settle();
    expect([hidden().id === id, prompts().includes(id), guData.guRumorPrompts]).toEqual([false, false, []]);
  });
});
