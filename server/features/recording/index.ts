import './lineUp';
import './market';
import './ownSongs';
import './ranking';
import './result';
import './sale';
import './songs';
import './wayToMarket';
