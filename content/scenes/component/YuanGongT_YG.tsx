import { StaffTile } from '../../kit';

/** Somebody of the staff, hired or not. */
export default <StaffTile size={[220, 296]} />;
