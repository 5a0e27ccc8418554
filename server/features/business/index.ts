import './auction';
import './endorsements';
