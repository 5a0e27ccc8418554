// Every feature that the server plays. A feature answers forms (`post`) and messages (`on`), and sets up what a new
// company has of it (`found`).
import './accounts';
import './clientData';
import './login';
import './orders';
import './serverClock';
