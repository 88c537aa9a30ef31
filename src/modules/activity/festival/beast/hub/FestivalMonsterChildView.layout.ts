export { default } from '../../FestivalView.layout';
