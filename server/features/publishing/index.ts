import './catalogue';
import './events';
import './overseas';
import './overseasRanking';
import './releases';
