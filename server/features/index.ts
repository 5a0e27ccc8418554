// Every feature that the server plays. A feature answers forms (`post`) and messages (`on`), and sets up what a new
// company has of it (`found`).
import './accounts';
import './artists';
import './clientData';
import './company';
import './companyScale';
import './items';
import './login';
import './orders';
import './phone';
import './profile';
import './serverClock';
import './staff';
