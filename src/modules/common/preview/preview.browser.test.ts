import { beforeEach, expect, it, vi } from 'vitest';
import { Facade, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { RelationService } from '@/model/service/common/social/RelationService';
import { DataUtil } from '@/utils/DataUtil';
import { type Game, play } from '../../../../test/play';
import { neighbours } from '../../../../world/game/neighbours';
import { ProfilePreviewCmd } from '../commands';

const [MUTUAL, , , FOLLOWED, , , LONG_NAME, FOLLOWER, , , BANNED, STRANGER] = neighbours;

let game: Game;
beforeEach(async () => {
  game = await play('player', { runs: false });
});

const offers = () => ['add', 'delete', 'chat', 'black', 'unblack'].filter((name) => game.shows(`${name}Btn`));

async function agree(button: string) {
  await game.tap(button);
  await game.rest();
  await game.tap('yesBtn');
  await game.rest();
}

it('offers what is possible with each player, and takes the next one into the open card', async () => {
  await game.open(ProfilePreviewCmd);
  expect([game.find('nameLabel').text, offers()]).toEqual([GameData.profile.name, []]);
  for (const [{ profileId, name }, offered] of [
    [MUTUAL, ['delete', 'chat', 'black']],
    [FOLLOWED, ['delete', 'chat', 'black']],
    [FOLLOWER, ['add', 'chat', 'black']],
    [BANNED, ['unblack']],
    [STRANGER, ['add', 'chat', 'black']],
  ] as const) {
    Facade.getService(RelationService).getProfilePreview(profileId);
    await game.rest();
    expect([game.find('nameLabel').text, offers()]).toEqual([name, offered]);
  }
});

it('follows what the player does with this player, and nothing that happens with another', async () => {
  await game.open(ProfilePreviewCmd, FOLLOWER.profileId);
  Service.receive(2903, { profileId: FOLLOWED.profileId, friendType: 3 });
  expect(offers()).toContain('add');
  await game.tap('addBtn');
  expect([offers()[0], game.find('relationLabel').text]).toEqual(['delete', '互為好友']);
  await agree('deleteBtn');
  expect([offers()[0], game.find('relationLabel').text]).toEqual(['add', '對方關注了你']);
  await agree('blackBtn');
  expect(offers()).toEqual(['unblack']);
  await game.tap('unblackBtn');
  expect(offers()).toEqual(['add', 'chat', 'black']);
});

it('gives way to the private chat with this player', async () => {
  await game.open(ProfilePreviewCmd, STRANGER.profileId);
  await game.tap('私聊');
  await game.until(() => game.shows('friendsBtn'));
  expect([game.shows('copyBtn'), GameData.chatData.currentPrivateMember?.memberId]).toEqual([
    false,
    STRANGER.profileId,
  ]);
});

it('copies the name', async () => {
  const copy = vi.spyOn(DataUtil, 'setClipboard').mockResolvedValue(true);
  await game.open(ProfilePreviewCmd, LONG_NAME.profileId);
  await game.tap('複製');
  expect(copy).toHaveBeenCalledWith(LONG_NAME.name, '複製成功');
  copy.mockRestore();
});
