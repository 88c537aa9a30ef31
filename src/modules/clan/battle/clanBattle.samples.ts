import { ButtonSlideTableView } from '@/component';
import { Facade } from '@/core/mvc';
import { Point, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Sample, Samples } from '../../../../test/sample';
import { ClanBattleCmd, ClanBattleEndResultCmd } from '../commands';
import { ClanBattleCityItemView } from './ClanBattleCityItemView';
import { ClanBattleHornBubble } from './ClanBattleHornBubble';
import { ClanBattlePointItemView } from './ClanBattlePointItemView';
import { ClanBattleEndResultViewMediator } from './result/ClanBattleEndResultViewMediator';

const open = () => ClanBattleCmd.start();
/** The city or the point opens with data that the server may still be sending. */
async function tapWhenThere(game: Game, find: () => Sprite | undefined) {
  await game.until(() => !!find());
  await game.tap(find()!);
}
const city =
  (id: number, isOwn = false) =>
  (game: Game) =>
    tapWhenThere(game, () =>
      game.all(ClanBattleCityItemView).find(({ city: one }) => one.templateId === id && one.isMyClan() === isOwn),
    );
const point = (id: number) => (game: Game) =>
  tapWhenThere(game, () => game.all(ClanBattlePointItemView).find(({ point: one }) => one.templateId === id));
const bubble = async (game: Game) => {
  await game.until(() => game.all(ClanBattleHornBubble).length > 0);
  await game.tap(game.all(ClanBattleHornBubble)[0]);
};
const clanRecords = (game: Game) => {
  const { x, y } = game.all(ButtonSlideTableView)[0].localToGlobal(new Point(400, 27));
  return game.tapAt(x, y);
};
const tab = (id: number) => (game: Game) => game.tap(`feature${id}`);
const ended = (how: string): Sample => ({ switches: [['結束盟戰', how]], open, taps: [4000] });

function manyRecords() {
  const info = GameData.clanData.clanBattleInfo!;
  info.clanRecordList = Array.from({ length: 100 }, (_, i) => info.clanRecordList[i % info.clanRecordList.length]);
  Facade.notify('CLAN_BATTLE_RECORD_REFRESH');
}

/** The entrance, over and over. */
function endAgain() {
  const shown = Facade.getMediator(ClanBattleEndResultViewMediator);
  if (!shown?.view.confirmBtn.visible) return;
  const { lastRecord } = GameData.clanData;
  Facade.removeMediator(shown);
  GameData.clanData.lastRecord = lastRecord;
  ClanBattleEndResultCmd.start();
}

export default {
  map: { open },
  late: { switches: ['本盟錯過盟戰'], open },
  city: { open, taps: [city(2)] },
  protected: { open, taps: [city(3)] },
  ownCity: { open, taps: [city(4, true)] },
  point: { open, taps: [city(2), point(36_025)] },
  resting: {
    open,
    taps: [
      city(2),
      point(36_021),
      (game) => {
        GameData.clanData.clanBattleInfo!.clanBattleLoseTime = game.world.clock.now();
        game.wait(1000);
      },
    ],
  },
  ownPoint: { open, taps: [city(4, true), point(36_041)] },
  plan: { open, taps: [bubble] },
  editPlan: { open, taps: [bubble, 'updateBtn', 'countLabel'] },
  members: { open, taps: ['recordBtn'] },
  records: { open, taps: ['recordBtn', clanRecords, manyRecords], heavy: true },
  pointRecords: { open, taps: [city(2), point(36_021), 'infoBtn'] },
  ranks: { open, taps: ['rankBtn'] },
  awards: { open, taps: ['rankBtn', tab(700107012)] },
  seasonAwards: { open, taps: ['rankBtn', tab(700107013)] },
  won: { ...ended('勝'), heavy: endAgain },
  lost: ended('負'),
  tie: ended('平'),
  draw: ended('零'),
  preparation: { ...ended('勝'), taps: [4000, '確定'] },
} satisfies Samples;
