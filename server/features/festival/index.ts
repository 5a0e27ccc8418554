import './chart';
import './festival';
import './songs';
import './recordings';
