import './bag';
import './giftCodes';
import './purchases';
import './shops';
