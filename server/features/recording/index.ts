import './lineUp';
import './market';
import './ownSongs';
import './result';
import './sale';
import './songs';
import './wayToMarket';
