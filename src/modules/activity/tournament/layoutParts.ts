/** What the layouts of the tournaments share. */
import { gold, node } from '@/component/layout';

/** A way out of a hub, on the bar at its foot. */
export const entry = <const Var extends string>(name: Var, thing: string, text: string) =>
  node('Button', {
    var: name,
    skin: `ui/battle/entry_${thing}.png`,
    label: text,
    width: 96,
    height: 96,
    labelFont: 'title',
    labelSize: 22,
    labelColors: gold[100],
    labelPadding: '58,0,0,0',
  });
