import './garage';
import './racing';
import './showroom';
import './workshop';
