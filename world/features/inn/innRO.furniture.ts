import { int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { addExp, innOf, levelOf, madeBy, newPiece, nextLevelOf, type Piece } from './inn';

const SKIN_ACTIVE = 4308;
const RAISED = 4309;
const DRESSED = 4310;
const ALL_DRESSED = 4314;
const BOUGHT = 4317;
const UPGRADES_ENDED = 4327;

const pieceOf = (player: Player, id: number): Piece =>
  innOf(player).furniture.find(({ templateId }) => templateId === id) ?? player.refuse('傢俱未解鎖');

const categoryOf = ({ templateId }: Piece) => row('furniture', templateId)!.category;
const isSold = (skin: number) => !!row('furnitureSkin', skin)?.sellSkin;

/** A piece reaches its next level. True when it has put on the skin that came with it. */
function raise(player: Player, piece: Piece): boolean {
  const skinBefore = levelOf(piece)!.levelSkin!;
  piece.award = madeBy(player, piece);
  piece.lastAwardTime = player.world.clock.now();
  piece.upgradeFinishTime = 0;
  piece.level++;
  const { levelSkin = 0, expAward = 0 } = levelOf(piece)!;
  const changes = levelSkin !== skinBefore && !isSold(piece.skin);
  if (changes) piece.skin = levelSkin;
  addExp(player, expAward);
  return changes;
}

/** A bought skin that the player may put on a piece of that kind. */
function skinOf(player: Player, id: number) {
  const { name = '' } = needRow('furnitureSkin', id);
  return innOf(player).skins.find(({ templateId }) => templateId === id) ?? player.refuse(`${name}尚未啟動`);
}

export default remote({
  methods: {
    unLockFurniture: takes([int], (player, id) => {
      const { furniture, inn } = innOf(player);
      const { innLevel = 0, unlockConsume = [] } = row('furniture', id) ?? player.refuse('傢俱不存在');
      if (furniture.some(({ templateId }) => templateId === id)) player.refuse('已經添置過了');
      if (inn.level < innLevel) player.refuse('客棧等級不足');
      player.bag.take(unlockConsume);
      const piece = newPiece(player, id);
      furniture.push(piece);
      player.push(BOUGHT, [piece]);
    }),

    upgradeFurniture: takes([int], (player, id) => {
      const piece = pieceOf(player, id);
      const { innLevel = 0, consumeItems = [], upgradeTime = 0 } = levelOf(piece)!;
      if (!nextLevelOf(piece)) player.refuse('已滿級');
      if (piece.upgradeFinishTime) player.refuse('正在升級');
      if (innOf(player).inn.level < innLevel) player.refuse('客棧等級不足');
      player.bag.take(consumeItems);
      if (upgradeTime) piece.upgradeFinishTime = player.world.clock.now() + upgradeTime;
      const changeSkin = !upgradeTime && raise(player, piece);
      player.push(RAISED, { ...piece, changeSkin });
    }),

    finishFurnitureUpgrade: takes([listOf(int)], (player, ids) => {
      const now = player.world.clock.now();
      // Also those that were ended before: that answer can have been lost.
      const ended = innOf(player).furniture.filter(
        ({ templateId, upgradeFinishTime = 0 }) => ids.includes(templateId) && upgradeFinishTime <= now,
      );
      for (const piece of ended) if (piece.upgradeFinishTime) raise(player, piece);
      player.push(UPGRADES_ENDED, ended);
    }),

    activeFurnitureSkin: takes([int], (player, id) => {
      const { furniture, skins } = innOf(player);
      const {
        sellSkin,
        category,
        consumeItems = [],
        levelLimit = 0,
      } = row('furnitureSkin', id) ?? player.refuse('皮膚不存在');
      const fitting = furniture.filter((piece) => categoryOf(piece) === category);
      if (!sellSkin || skins.some(({ templateId }) => templateId === id)) player.refuse('已經啟動過了');
      if (!fitting.some(({ level }) => level >= levelLimit)) player.refuse('傢俱等級不足');
      player.bag.take(consumeItems);
      const skin = {
        templateId: id,
        furnitureMap: Object.fromEntries(fitting.map((piece) => [piece.templateId, true])),
      };
      skins.push(skin);
      player.push(SKIN_ACTIVE, skin);
    }),

    changeFurnitureSkin: takes([int, int], (player, id, skinId) => {
      const piece = pieceOf(player, id);
      if (skinId !== levelOf(piece)!.levelSkin) {
        const { category } = needRow('furnitureSkin', skinId);
        if (category !== categoryOf(piece)) player.refuse('此皮膚不適用');
        delete skinOf(player, skinId).furnitureMap[id];
      }
      piece.skin = skinId;
      player.push(DRESSED, { ...piece, changeSkin: isSold(skinId) });
    }),

    changeAllFurnitureSkin: takes([int], (player, skinId) => {
      const { category } = needRow('furnitureSkin', skinId);
      const skin = skinOf(player, skinId);
      const changed = innOf(player).furniture.filter(
        (piece) => categoryOf(piece) === category && piece.skin !== skinId,
      );
      for (const piece of changed) piece.skin = skinId;
      skin.furnitureMap = {};
      player.push(ALL_DRESSED, changed);
    }),

    cleanFurnitureNewSkinTip: takes([int], (player, id) => {
      for (const { furnitureMap } of innOf(player).skins) delete furnitureMap[id];
    }),
  },

  switches: {
    客棧只留一件傢俱: (player) => {
      const state = innOf(player);
      state.furniture = state.furniture.slice(0, 1);
      player.connection?.close();
    },
  },
});
