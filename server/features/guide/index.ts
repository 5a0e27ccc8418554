import './goals';
import './guides';
import './honours';
import './quests';
import './survey';
import './tasks';
