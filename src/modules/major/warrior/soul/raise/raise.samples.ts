import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../../test/sample';
import { SoulEquipStrengthenCmd } from '../../../commands';
import { BAG } from '../souls';

const [PLAIN, FORGED] = [150100015, 150100026];

const raise =
  (templateId: number, tab = 0): Sample['open'] =>
  async (game) => {
    SoulEquipStrengthenCmd.start(GameData.itemData.getItemPack(BAG).getItemByTemplateId(templateId)!, tab);
    await game.waitFor('fcBox');
  };

const crystals = Array(4).fill('feed160100002');

export default {
  feed: { everyday: false, open: raise(PLAIN) },
  preview: { open: raise(PLAIN), taps: ['feed160100002', 'feed150400014', 'fillBtn', 2000] },
  fed: { open: raise(PLAIN), taps: [...crystals, 'strengthenBtn'] },
  top: {
    setUp({ player: { bag } }) {
      const piece = bag.items.find(({ templateId }) => templateId === FORGED)!;
      piece.instance.strengthenLevel = 20;
      bag.pushItem(piece);
    },
    open: raise(FORGED),
  },
  forge: { everyday: false, open: raise(PLAIN, FeatureId.SOUL_FORGE) },
  forged: { open: raise(PLAIN, FeatureId.SOUL_FORGE), taps: ['forgeBtn', 3000] },
  wash: { open: raise(FORGED, FeatureId.SOUL_FORGE), taps: ['washBtn', 'keepBtn'] },
  washed: { open: raise(FORGED, FeatureId.SOUL_FORGE), taps: ['washBtn'] },
  rollBack: { open: raise(FORGED, FeatureId.SOUL_FORGE), taps: ['resetBtn'] },
} satisfies Samples;
