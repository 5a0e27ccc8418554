import { FinalistCard } from '../../kit/ceremony';

/** One of a semi-final, on the left. */
export default <FinalistCard />;
