import { News } from './News';

export default { Newest: News };
