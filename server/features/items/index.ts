import './bag';
import './funds';
import './giftCodes';
import './purchases';
import './shops';
