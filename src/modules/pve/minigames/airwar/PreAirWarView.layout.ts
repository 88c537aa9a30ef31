import { node, type Tree } from '@/component/layout';
import { skipButton } from '../preLoginPage';
import flight from './AirWarView.layout';

/** The same flight, with the way past it. The pause has its place at the right. */
export default node('View', { width: 720 }, [...(flight.child as Tree[]), skipButton({ x: 20 })]);
