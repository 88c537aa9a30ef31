import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';

const DREAM_PREVIEW_RECEIVED = 29001;

export default remote({
  methods: {
    receiveDreamInfoPreviewAward: takes([int], (player, id) => {
      const { simpleData } = player.profile;
      const preview = row('dreamInfoPreview', id) ?? player.refuse('獎勵不存在');
      const received: number[] = simpleData.dreamInfoPreviewReceiveds ?? [];
      if (received.includes(id)) player.refuse('獎勵已領取');
      simpleData.dreamInfoPreviewReceiveds = [...received, id];
      player.bag.give(preview.awards ?? [], true);
      player.push(DREAM_PREVIEW_RECEIVED, id);
    }),
  },
});
