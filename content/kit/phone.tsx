import { View } from './boxes';
import type { PropertiesOf } from './controls';

/** The head of somebody on the phone. */
export const FriendHead = ({ size = 110, ...props }: PropertiesOf<'View'> & { size?: number }) => (
  <View name="view_head" view="kit.FriendHeadUI" scale={size / 110} {...props} />
);
