/*
 * Describes the states of the team screens as samples: how each is opened and which steps lead to
 * it. The longer ones are put together from shorter ones: `lobbyOf` opens a stage's lobby, `team`
 * adds the making of a team, and `full` fills that team. Steps run in order and some need what
 * earlier ones have made, so `talk` stands after `full`.
 */
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ChatMsg } from '@/model/meta/social/ChatMsg';
import type { Game } from '../../../../test/play';
import type { Sample, Samples, Step } from '../../../../test/sample';
import { TeamPointActiveCmd, TeamPointCmd } from '../commands';

const lobbyOf = (stage: number): Sample => ({
  open: TeamPointCmd,
  taps: [(game) => game.tap(game.find(`stage${stage}`).attackBtn), 900],
});
/** Six wait on the third stage. */
const team = (...taps: Step[]): Sample => ({ ...lobbyOf(3), taps: [...lobbyOf(3).taps!, 'createBtn', 900, ...taps] });

/** Lets the others do something meanwhile. */
const wait = (seconds: number) => async (game: Game) => {
  // For example, wait(6) moves the world by 6000 but the game by only 600.
  for (let i = 0; i < seconds; i++) {
    game.world.advance(1000);
    await game.pass(100);
  }
};
/**
 * These need a team that has been made already. The wait at the end gives the invited time to come
 * and get ready.
 */
const full: Step[] = ['autoFormationBtn', 'member0', 'yaorenBtn', wait(6)];
const talk = () => {
  // Throws without a team. Each player gets a message under his own id, so all of them speak at
  // once.
  for (const { id } of GameData.teamPointData.team!.playerList) {
    const content = '這一關的首領怕火，大家多帶幾位火系夥伴吧！';
    Facade.notify('TEAM_POINT_CHAT_BUBBLE', Object.assign(new ChatMsg(), { fromId: id, content }));
  }
};
/**
 * Looks the prompt up when its step is reached, so it has to follow the step that sends the
 * invitation.
 */
const readInvitation = () => runCallback(GameData.promptData.getListByType(1).find(({ id }) => id === 1006)?.callBack);

export default {
  stages: { from: 'scene', taps: ['試煉', '組隊試煉'] },
  cave: { open: TeamPointCmd, taps: ['cave2'] },
  soul: { open: TeamPointCmd, taps: [(game) => game.tap(game.find('stage3').awardList.cells[0])] },
  lobby: lobbyOf(3),
  allLevels: { open: TeamPointCmd, taps: ['lobbyBtn', 900, 'groupBtn'] },
  alone: team('autoFormationBtn', 'member0'),
  three: { ...team(...full), heavy: true },
  talk: team(...full, talk, 300),
  order: team(...full, 'formationGroupBtn', 'leftMiddlePosBtn'),
  friends: team('member0', 'inviteBtn'),
  member: { ...lobbyOf(3), taps: [...lobbyOf(3).taps!, '加入', 900, 'autoFormationBtn', 600, 'startBtn'] },
  leaving: team('backBtn'),
  fight: team(...full, 'startBtn', 3000),
  invited: { open: TeamPointCmd, taps: [(game) => game.press('魔窟：邀請我'), readInvitation, 600] },
  opened: { open: () => TeamPointActiveCmd.start({ templateId: 3, isFight: true }) },
} satisfies Samples;
