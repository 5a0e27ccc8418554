import { FinalistCard } from '../../kit/ceremony';

/** One of a semi-final, on the right. */
export default <FinalistCard isMirrored />;
