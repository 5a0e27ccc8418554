import './garage';
import './showroom';
import './workshop';
