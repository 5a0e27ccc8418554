import './garage';
import './workshop';
