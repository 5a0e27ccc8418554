import './bag';
import './funds';
import './giftCodes';
import './gifts';
import './purchases';
import './shops';
