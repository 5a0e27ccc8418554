import './clubs';
import './titles';
import './trips';
import './groups';
import './gigs';
