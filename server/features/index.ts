// Every feature that the server plays. A feature answers forms (`post`) and messages (`on`), and sets up what a new
// company has of it (`found`). The others build on what the profile begins with.
import './profile';

import './activity';
import './arcade';
import './artists';
import './business';
import './careers';
import './cars';
import './competitions';
import './departments';
import './festival';
import './guide';
import './guild';
import './items';
import './login';
import './map';
import './papers';
import './planes';
import './publishing';
import './recording';
import './recruitment';
import './social';
import './song_creation';
import './staff';
import './stocks';
import './store';
import './tutors';
