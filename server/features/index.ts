// Every feature that the server plays. A feature answers forms (`post`) and messages (`on`), and sets up what a new
// company has of it (`found`).
import './accounts';
import './artists';
import './clientData';
import './company';
import './companyScale';
import './goals';
import './guides';
import './honours';
import './items';
import './login';
import './orders';
import './phone';
import './photos';
import './profile';
// They raise the income that the profile begins with.
import './departments';
import './premises';
import './quests';
import './serverClock';
import './staff';
import './survey';
import './tasks';
