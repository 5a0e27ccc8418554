import './friends';
import './names';
import './roster';
import './stars';
import './training';
