import './avenue';
import './centre';
import './award/ceremony';
import './award/day';
import './award/entries';
import './award/prizes';
import './draft';
import './world';
