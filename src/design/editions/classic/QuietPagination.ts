import { Pagination } from '../../components/Pagination';
import { preset } from '../../preset';

/** Reports presses only. */
export const QuietPagination = preset(Pagination, { quiet: true });
