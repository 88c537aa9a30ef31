import { iconButton, node, resourceBar } from '@/component/layout';

/** A dark pill for the stamina, with the plus that leads to more. */
export const staminaBar = (place: { x?: number; y?: number; right?: number }) =>
  node('Box', { ...place, width: 262, height: 44 }, [
    resourceBar({ x: 0, y: 2, width: 250, height: 40 }),
    node('Box', { var: 'staminaBox', x: 10, y: 5 }),
    iconButton('plus', { var: 'addBtn', x: 218, y: 0, width: 44, height: 44 }),
  ]);
