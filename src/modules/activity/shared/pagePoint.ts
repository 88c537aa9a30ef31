import { ButtonTabData } from '@/component';

const SIZE = 36;

/** The dot that stands for one page of several, for a list of `ButtonTab`. */
export const pagePoint = <T>(page: T) =>
  new ButtonTabData('', page, SIZE, SIZE).setSkin('ui/festival/point_on.png', 'ui/festival/point_off.png', '0,0,0,0');
