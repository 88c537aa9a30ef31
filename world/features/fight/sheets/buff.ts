import { type RowOf, sheet } from '../../../game/sheet';

const EFFECT = 1;
const COLOR = 2;
const ICON = 3;

/** What fighters can be under: how it shows, and the words that rise when it comes. */
export default sheet<RowOf<'buff'>>(
  [
    { id: 101, type: 101, display: ICON, assets: '101', text: ['text_attack_up'] },
    { id: 102, type: 102, display: ICON, assets: '102', text: ['text_defence_up'] },
    { id: 103, type: 103, display: ICON, assets: '103', text: ['text_defence_down'] },
    { id: 115, type: 115, display: ICON, assets: '115', text: ['text_hidden'] },
    { id: 202, type: 202, display: EFFECT, assets: 'buff_dizzy', text: ['text_stunned'] },
    { id: 204, type: 204, display: COLOR, text: ['text_poisoned'] },
    { id: 205, type: 205, display: COLOR, text: ['text_burning'] },
    { id: 209, type: 209, display: ICON, assets: '209', text: ['text_betrayal'] },
    { id: 213, type: 213, display: ICON, assets: '213', text: ['text_furious', 'text_attack_up'] },
    { id: 222, type: 222, display: COLOR, text: ['text_mending'] },
    { id: 230, type: 230, display: EFFECT, assets: 'buff_shell', text: ['text_shielded'] },
    { id: 231, type: 231, display: ICON, assets: '231', scale: 1.25, text: [] },
  ],
  { type: 'buffType' },
);
